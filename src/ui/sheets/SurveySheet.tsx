/*
 * Collects an opinion in a tall sheet: a face for each question, plus an optional score and
 * comment. The opinion lives in SurveySheet and not in the Sheet beneath it, so it outlasts `open`
 * turning false for as long as SurveySheet stays mounted. The two crosses differ: the one in the
 * banner only hides the sheet, while the header's cross and the back action also clear the
 * opinion. Submit in the header and Done in the banner run the same check before `onSubmit` is
 * called.
 */
import { useState, type ReactNode } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { Image } from 'expo-image'
import Frown from 'lucide-react-native/icons/frown'
import Meh from 'lucide-react-native/icons/meh'
import Smile from 'lucide-react-native/icons/smile'
import { getAppFont, theme } from '@/core/theme'
import { CloseButton } from '../buttons/CloseButton'
import { CustomText } from '../CustomText'
import { ErrorText } from '../forms/ErrorText'
import { InputText } from '../forms/InputText'
import { GuideMark } from '../guide/GuideMark'
import { LoaderMask } from '../LoaderMask'
import { Touch } from '../Touch'
import { headerHeight } from './ModalHeader'
import { Sheet } from './Sheet'

const { secondary, white, lightShade } = theme.colors
/**
 * The numbers are what `answers` stores. They must not include 0, because a falsy face counts as
 * no answer both in `submit` and in Question.
 */
const faces = [
  [1, 'Happy', Smile],
  [2, 'Neutral', Meh],
  [3, 'Sad', Frown],
] as const
/**
 * Comes out as 1 | 2 | 3, thanks to `as const`; a new row in `faces` widens it by itself.
 */
type Face = (typeof faces)[number][0]

export interface Opinion {
  /** The face chosen for each question, by its id. */
  answers: Record<string, Face>
  /**
   * Null until a number from 1 to 10 is pressed. Another press can change it but not take it back,
   * and a null score does not hold up submitting.
   */
  score: number | null
  /** Null when nothing was ever typed. */
  comment: string | null
}

export interface SurveyQuestion {
  /**
   * Must be unique in the list: it is the React key and the key in `answers`, where 1 and '1'
   * would share one entry.
   */
  id: string | number
  text: string
}

interface SurveySheetProps {
  open: boolean
  /** Missing while they are on their way. */
  questions?: readonly SurveyQuestion[]
  onClose: () => void
  /**
   * Called only when each question has a face. The sheet neither closes nor clears itself
   * afterwards; that is left to the owner.
   */
  onSubmit: (opinion: Opinion) => void
  /** Stands in for questions that did not come. */
  children?: ReactNode
}

/**
 * Shared as the starting value and for clearing, so it must not be mutated; `change` builds new
 * objects instead.
 */
const blank: Opinion = { answers: {}, score: null, comment: null }
const noGuide = () => undefined

/** Asks for a face for each question, a score and a comment. Left by the cross on the picture, it keeps them. */
export function SurveySheet({ open, questions, onClose, onSubmit, children }: SurveySheetProps) {
  const { height } = useWindowDimensions()
  const [opinion, setOpinion] = useState(blank)
  const [isRefused, setIsRefused] = useState(false)
  const [hasFace, setHasFace] = useState(false)
  // The questions may be asked for again, and the sheet be hidden: it is explained once all the same.
  const [isExplained, setIsExplained] = useState(false)
  // Setting state while rendering makes React render again at once, and `!isExplained` keeps that
  // from looping. An empty list counts as having arrived. Nothing sets the flag back, so `visible`
  // on the guide goes from false to true just once.
  if (open && questions && !isExplained) setIsExplained(true)
  const { answers, score, comment } = opinion
  // Merges into the opinion of this render, so two calls in one handler would keep only the
  // second. The merge is shallow: whoever changes `answers` must pass the whole map. A comment
  // typed and then erased becomes '' and not null.
  const change = (news: Partial<Opinion>) => setOpinion({ ...opinion, ...news })

  // Only decides whether Submit and Done look faded; both still take the press, so that `submit`
  // can show what is missing. An empty list has nothing to answer and counts as begun.
  const isBegun = questions?.length === 0 || hasFace
  const submit = () => {
    // Undefined while the questions are missing, which refuses the press like an unanswered
    // question does. For an empty list `every` gives true, and the opinion goes out with no
    // answers.
    const isWhole = questions?.every(({ id }) => answers[id])
    if (isWhole) onSubmit(opinion)
    // Turns the error texts on or off for all questions together; each Question then shows its own
    // only while it has no answer.
    setIsRefused(!isWhole)
  }
  // For the header's cross and the back action. The banner gets the plain `onClose`, which leaves
  // the opinion in place.
  const closeForGood = () => {
    setOpinion(blank)
    setIsRefused(false)
    onClose()
  }
  // Room for the header plus 100 points, 155 in all. In a window 800 high the body gets 645 and,
  // with the header, the sheet takes 700 before the bottom inset.
  const top = 100 + headerHeight
  return (
    <Sheet
      open={open}
      onClose={closeForGood}
      action={{ title: 'Submit', onPress: submit, faded: !isBegun }}
      height={height - top}
      isTall
      firm
    >
      <GuideMark
        name="feedback2"
        visible={isExplained}
        title="Rate Us"
        description="By completing the survey you’re helping us improve the service we provide you."
        markSize={155}
        left="0%"
        top={top - 45}
        onButtonPress={noGuide}
        onMarkPress={noGuide}
      />
      <Banner onClose={onClose} onDone={submit} isBegun={isBegun} />
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.body}
      >
        {children}
        {questions?.map(({ id, text }) => (
          <Question
            key={id}
            text={text}
            answer={answers[id]}
            onAnswer={(face) => {
              setHasFace(true)
              // Copies the other answers first, since `change` replaces the map as a whole.
              change({ answers: { ...answers, [id]: face } })
            }}
            isRefused={isRefused}
          />
        ))}
        <Scores score={score} onScore={(number) => change({ score: number })} />
        <CustomText look="headH6" style={styles.text}>
          Any recommendations to enhance your experience?
        </CustomText>
        <InputText
          label="Comment (Max. 2000 characters)"
          value={comment ?? ''}
          onChangeText={(text) => change({ comment: text })}
          maxLength={2000}
          multiline
        />
      </ScrollView>
      {!questions && !children && <LoaderMask />}
    </Sheet>
  )
}

interface BannerProps {
  /**
   * Hides the sheet without clearing the opinion, unlike the cross in the header.
   */
  onClose: () => void
  onDone: () => void
  isBegun: boolean
}

const Banner = ({ onClose, onDone, isBegun }: BannerProps) => (
  <View style={styles.banner}>
    <Image
      source={require('../../../assets/header.jpg')}
      style={StyleSheet.absoluteFill}
      contentPosition="top"
    />
    <View style={styles.shade} />
    <View style={styles.bannerRow}>
      <CloseButton onPress={onClose} accessibilityLabel="Close for now" color={white} />
      <Touch onPress={onDone} hitSlop={12} style={!isBegun && styles.faded}>
        <CustomText style={styles.done}>Done</CustomText>
      </Touch>
    </View>
    <CustomText look="headH4" role="heading" style={styles.white}>
      Feedback
    </CustomText>
    <CustomText look="body" style={styles.white}>
      Please take a moment to rate our service.
    </CustomText>
  </View>
)

interface QuestionProps {
  text: string
  answer?: Face
  onAnswer: (face: Face) => void
  /**
   * The same for each question; the error text also needs `answer` to be missing, so it goes away
   * as soon as a face is pressed.
   */
  isRefused: boolean
}

const Question = ({ text, answer, onAnswer, isRefused }: QuestionProps) => (
  <View role="radiogroup" aria-label={text} style={styles.question}>
    <CustomText look="headH6" style={styles.text}>
      {text}
    </CustomText>
    <View style={styles.faces}>
      {faces.map(([face, name, Icon]) => (
        <Answer
          key={face}
          name={name}
          isChosen={face === answer}
          onPress={() => onAnswer(face)}
          style={styles.face}
        >
          <Icon size={65} strokeWidth={1.25} color={face === answer ? white : secondary} />
        </Answer>
      ))}
    </View>
    {isRefused && !answer && <ErrorText>Please select the Icon for rating</ErrorText>}
  </View>
)

/**
 * Used both as the visible text and as the group's label, so a screen reader hears what is on the
 * screen.
 */
const scale = 'On a scale of 1-10 (10 being the highest), How likely would you recommend our service?'

const Scores = ({ score, onScore }: { score: number | null; onScore: (score: number) => void }) => (
  <>
    <CustomText look="headH6" style={styles.text}>
      {scale}
    </CustomText>
    <View role="radiogroup" aria-label={scale} style={styles.scores}>
      {[1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map((number) => (
        <Answer
          key={number}
          name={String(number)}
          isChosen={number === score}
          onPress={() => onScore(number)}
          style={styles.score}
        >
          <CustomText style={[styles.number, number === score && styles.white]}>{number}</CustomText>
        </Answer>
      ))}
    </View>
  </>
)

interface AnswerProps {
  name: string
  isChosen: boolean
  onPress: () => void
  style: ViewStyle
  children: ReactNode
}

/**
 * One radio button, shared by the faces and the scores. `chosen` comes last in the style array so
 * that its background covers the white of `score`; the children turn white themselves to stay
 * visible on it.
 */
const Answer = ({ name, isChosen, onPress, style, children }: AnswerProps) => (
  <Touch
    onPress={onPress}
    accessibilityRole="radio"
    accessibilityLabel={name}
    aria-checked={isChosen}
    style={[style, isChosen && styles.chosen]}
  >
    {children}
  </Touch>
)

/**
 * The basis of 16% puts the ten scores in two rows of five. In a row 350 wide each starts at 56:
 * six with their gaps would need 386 and do not fit, five need 320, and `flexGrow` shares out the
 * remaining 30, making each 62.
 */
const styles = StyleSheet.create({
  banner: { padding: 16, gap: 4, overflow: 'hidden' },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: lightShade },
  bannerRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 8 },
  white: { color: white },
  done: { fontSize: 16, color: white, ...getAppFont('SemiBold') },
  faded: { opacity: 0.4 },
  body: { padding: 20, gap: 16 },
  question: { gap: 12, marginBottom: 12 },
  text: { lineHeight: 22 },
  faces: { flexDirection: 'row', justifyContent: 'space-around' },
  face: { borderRadius: 33 },
  scores: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginBottom: 12 },
  score: {
    flexBasis: '16%',
    flexGrow: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 22,
    borderColor: secondary,
    backgroundColor: white,
  },
  chosen: { backgroundColor: secondary },
  number: { fontSize: 16, color: secondary, ...getAppFont('SemiBold') },
})
