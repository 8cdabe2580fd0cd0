/*
 * Collects a survey in a sheet and hands it to the caller as one Opinion. Each press or keystroke
 * goes through `change` into a single state, from which the faces, scores and comment are drawn
 * again. Submit and Done share one check: it either passes the opinion on or marks the questions
 * still without a face. There are two ways out, and both call `onClose`: the cross leaves the
 * state alone, while the sheet's own closing resets it first.
 */
import { useState, type ReactNode } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Image } from 'expo-image'
import Frown from 'lucide-react-native/icons/frown'
import Meh from 'lucide-react-native/icons/meh'
import Smile from 'lucide-react-native/icons/smile'
import X from 'lucide-react-native/icons/x'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '../CustomText'
import { ErrorText } from '../forms/ErrorText'
import { InputText } from '../forms/InputText'
import { GuideMark } from '../GuideMark'
import { LoaderMask } from '../LoaderMask'
import { Sheet } from '../sheets/Sheet'
import { Touch } from '../Touch'

const { secondary, white } = theme.colors
/**
 * The numbers are what an answer stores. They must not include 0, since an answer is tested for
 * being truthy.
 */
const faces = [
  [1, 'Happy', Smile],
  [2, 'Neutral', Meh],
  [3, 'Sad', Frown],
] as const
/**
 * Derived from the rows above, so 1, 2 or 3; a new row widens it by itself.
 */
type Face = (typeof faces)[number][0]

export interface Opinion {
  /** The face chosen for each question, by its id. */
  answers: Record<string, Face>
  /**
   * From 1 to 10, or null while none is chosen. Submitting does not require it.
   */
  score: number | null
  /** Null when nothing was ever typed. */
  comment: string | null
}

export interface SurveyQuestion {
  /**
   * The key of its answer, where 7 and "7" would be the same entry, so ids have to differ as text.
   */
  id: string | number
  text: string
}

interface SurveySheetProps {
  open: boolean
  /** Missing while they are on their way. */
  questions?: readonly SurveyQuestion[]
  /**
   * Called for both ways out, so the caller cannot tell whether the answers were kept.
   */
  onClose: () => void
  /**
   * Comes only when every question has a face. The sheet does not close or clear itself
   * afterwards: that is up to the caller.
   */
  onSubmit: (opinion: Opinion) => void
  /** Stands in for questions that did not come. */
  children?: ReactNode
}

/**
 * Both the start and the state to return to. Changes are written into copies, so it stays blank.
 */
const blank: Opinion = { answers: {}, score: null, comment: null }
const noGuide = () => undefined
const headerHeight = 55

/** Asks for a face for each question, a score and a comment. Left by the cross on the picture, it keeps them. */
export function SurveySheet({ open, questions, onClose, onSubmit, children }: SurveySheetProps) {
  const { height } = useWindowDimensions()
  // Held here and not in the sheet's content, so it outlasts `open` turning false for as long as
  // this component stays mounted.
  const [opinion, setOpinion] = useState(blank)
  const [isRefused, setIsRefused] = useState(false)
  const { answers, score, comment } = opinion
  // Builds on the opinion of the current render, so fields that change together belong in one
  // call: a second call in the same event would undo the first.
  const change = (news: Partial<Opinion>) => setOpinion({ ...opinion, ...news })

  // An empty list has no face to wait for, so a score or comment can be sent at once. A missing
  // list does not count as empty.
  const isBegun = questions?.length === 0 || Object.keys(answers).length > 0
  const submit = () => {
    // With three questions and two faces this is false, and the third question gets the error. An
    // empty list passes, a missing one does not.
    const isWhole = questions?.every(({ id }) => answers[id])
    if (isWhole) onSubmit(opinion)
    // Stays set until a submit succeeds or the form is reset, yet each error goes as soon as its
    // own question has a face.
    setIsRefused(!isWhole)
  }
  // For the sheet's own closing. The cross calls `onClose` directly and so skips the reset.
  const closeForGood = () => {
    setOpinion(blank)
    setIsRefused(false)
    onClose()
  }
  // The space left above the sheet, 155: a window 800 high gives a sheet of 645, with the guide
  // mark's top at 110.
  const top = 100 + headerHeight
  return (
    <Sheet
      open={open}
      onClose={closeForGood}
      action={{ title: 'Submit', onPress: submit, disabled: !isBegun }}
      height={height - top}
      firm
    >
      <GuideMark
        name="feedback2"
        visible={open && Boolean(questions)}
        title="Rate Us"
        description="By completing the survey you’re helping us improve the service we provide you."
        markSize={155}
        left="0%"
        top={top - 45}
        onButtonPress={noGuide}
        onMarkPress={noGuide}
      />
      <View style={styles.banner}>
        <Image
          source={require('../../../assets/header.jpg')}
          style={StyleSheet.absoluteFill}
          contentPosition="top"
        />
        <View style={styles.shade} />
        <View style={styles.bannerRow}>
          <Touch onPress={onClose} accessibilityLabel="Close for now" hitSlop={12}>
            <X size={22} color={white} />
          </Touch>
          <Touch onPress={submit} disabled={!isBegun} hitSlop={12} style={!isBegun && styles.faded}>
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
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.body}>
        {children}
        {questions?.map(({ id, text }) => (
          <View key={id} role="radiogroup" aria-label={text} style={styles.question}>
            <CustomText look="headH6" style={styles.text}>
              {text}
            </CustomText>
            <View style={styles.faces}>
              {faces.map(([face, name, Icon]) => {
                // Before the first choice the answer is undefined, which equals no face, so none
                // is checked.
                const isChosen = answers[id] === face
                return (
                  <Touch
                    key={face}
                    onPress={() => change({ answers: { ...answers, [id]: face } })}
                    accessibilityRole="radio"
                    accessibilityLabel={name}
                    aria-checked={isChosen}
                    style={[styles.face, isChosen && styles.chosen]}
                  >
                    <Icon size={65} strokeWidth={1.25} color={isChosen ? white : secondary} />
                  </Touch>
                )
              })}
            </View>
            {isRefused && !answers[id] && <ErrorText>Please select the Icon for rating</ErrorText>}
          </View>
        ))}
        <CustomText look="headH6" style={styles.text}>
          On a scale of 1-10 (10 being the highest), How likely would you recommend our service?
        </CustomText>
        <View role="radiogroup" style={styles.scores}>
          {[1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map((number) => {
            // A null score equals no number. Pressing the chosen one again keeps it; another
            // number replaces it.
            const isChosen = number === score
            return (
              <Touch
                key={number}
                onPress={() => change({ score: number })}
                accessibilityRole="radio"
                accessibilityLabel={String(number)}
                aria-checked={isChosen}
                style={[styles.score, isChosen && styles.chosen]}
              >
                <CustomText style={[styles.number, isChosen && styles.white]}>{number}</CustomText>
              </Touch>
            )
          })}
        </View>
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

/**
 * The scores wrap by their basis of 16% and the gap of 10. In a row 350 wide, five take 5 × 56 + 4
 * × 10 = 320 and a sixth would need 386, so ten make two lines of five, and `flexGrow` fills what
 * is left.
 */
const styles = StyleSheet.create({
  banner: { padding: 16, gap: 4, overflow: 'hidden' },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.35)' },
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
