export interface PromptProps<About = unknown> {
  about: About
  /** It was answered, and stays away. */
  done: () => void
}
