// Expo types every variable of the environment as `any`, which each setting would hand on.
declare namespace NodeJS {
  interface ProcessEnv {
    [name: `EXPO_PUBLIC_${string}`]: string | undefined
  }
}
