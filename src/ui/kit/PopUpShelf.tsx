/*
 * Puts a button on the page for each layer that a screen can show, and opens the layer when its
 * button is pressed. `layers` maps the name on a button to a function that draws the layer from an
 * open flag and a close callback. `PopUpShelf` keeps the name of the open one in `shown`, so at
 * most one entry of the table is open at a time. Alert and result pop-ups work differently: they
 * are opened by a function call and need no entry in the table.
 */
import { Fragment, useState, type ReactNode } from 'react'
import { View } from 'react-native'
import { CalendarComponent, StatementStartDateFilter, StatementToDateFilter } from '../calendar/DateSheet'
import { KeldButton } from '../buttons/KeldButton'
import { CustomText } from '../CustomText'
import { AlertPopModel } from '../dialogs/AlertPopModel'
import { ConfirmationModal } from '../dialogs/ConfirmationModal'
import { FailurePopUp } from '../dialogs/FailurePopUp'
import { GeneralModal } from '../dialogs/GeneralModal'
import { PopupModal } from '../dialogs/PopupModal'
import { showAlert } from '../dialogs/showAlert'
import { showInstructionMessage } from '../dialogs/showInstructionMessage'
import { showResult } from '../dialogs/showResult'
import { SuccessPopUp } from '../dialogs/SuccessPopUp'
import { InputText } from '../forms/InputText'
import { GuideMark } from '../guide/GuideMark'
import { LoaderMask } from '../LoaderMask'
import { CommentModal } from '../sheets/CommentModal'
import { SurveySheet } from '../sheets/SurveySheet'
import { Modal } from '../sheets/Modal'
import { ModalHeader } from '../sheets/ModalHeader'
import { Popup } from '../sheets/Popup'
import { Sheet } from '../sheets/Sheet'
import { TermsAndCondition } from '../sheets/TermsAndCondition'
import { CameraModal } from '../uploads/CameraModal'
import { SelectOptionPopUp } from '../sheets/SelectOptionPopUp'
import { longText, nothing, Row, Shelf } from './Shelf'

/**
 * Twelve copies of the long rule make the terms long enough to try out scrolling.
 */
const terms = `<h5>House rules</h5><p>Quiet hours are from ten to seven.</p><ol>${`<li>${longText}</li>`.repeat(12)}</ol>`
/**
 * One body shared by the modals, the popup and the options; it keeps no state of its own.
 */
const words = (
  <CustomText look="body" style={{ padding: 24 }}>
    {longText}
  </CustomText>
)

/** New with every visit, so that the mark shows again. */
const guide = `kit ${Date.now()}`

/** Every layer that a screen can show, by the name on its button. */
const layers: Record<string, (isVisible: boolean, closeModal: () => void) => ReactNode> = {
  // "Apply" gets the same callback as closing, so the sheet goes away and the search text is used
  // nowhere.
  Sheet: (open, onClose) => (
    <Sheet open={open} onClose={onClose} title="Filter" action={{ title: 'Apply', onPress: onClose }}>
      <View style={{ padding: 20 }}>
        <InputText label="Search" />
      </View>
    </Sheet>
  ),
  // The parameters carry the names of the props they become: `{...{ showModal, onBgPress }}`
  // passes them on by name. Renaming one here would hand the component a different prop. The other
  // entries that spread their parameters rely on this too.
  Modal: (showModal, onBgPress) => (
    <Modal {...{ showModal, onBgPress }} showHeader title={longText} asterisk body={words} height={300} />
  ),
  'Dark modal': (showModal, onBgPress) => (
    <Modal {...{ showModal, onBgPress }} transparentBackground body={words} />
  ),
  Popup: (isVisible, closeModal) => (
    <Popup {...{ isVisible, closeModal }} header={<ModalHeader title="Popup" />} body={words} />
  ),
  Options: (showModal) => <SelectOptionPopUp showModal={showModal} body={words} />,
  Terms: (isVisible, closeModal) => <TermsAndCondition {...{ isVisible, closeModal }} data={terms} />,
  'No terms': (isVisible, closeModal) => <TermsAndCondition {...{ isVisible, closeModal }} data="" />,
  // Both answers only close the question, so either button can be tried without leaving the page.
  Question: (isVisible, closeModal) => (
    <ConfirmationModal
      {...{ isVisible, closeModal }}
      modalTitle="Are you an existing customer?"
      buttonTitle1="Yes"
      onYesTapped={closeModal}
      buttonTitle3="No"
      ontryAgain={closeModal}
    />
  ),
  Success: (isVisible, closeModal) => (
    <SuccessPopUp {...{ isVisible, closeModal }} SuccessTitle="Success" SuccessMessage="Request added." />
  ),
  'Yes or no': (isVisible, closeModal) => (
    <SuccessPopUp
      {...{ isVisible, closeModal }}
      icon="info"
      SuccessMessage={longText}
      showButton
      onSuccess={closeModal}
      onFailure={closeModal}
    />
  ),
  Failure: (isVisible, closeModal) => (
    <FailurePopUp {...{ isVisible, closeModal }} ErrorTitle="Error" ErrorMessage="SLOT IS TAKEN" />
  ),
  // `navigateTo` is the close callback here, so "Renew Now" closes the pop-up and opens no other
  // screen.
  General: (isVisible, closeModal) => (
    <GeneralModal
      {...{ isVisible, closeModal }}
      headerText="Tenancy Renewal Process"
      detailText={`Please complete the renewal contract request.</br>${longText}`}
      buttonText="Renew Now"
      navigateTo={closeModal}
      cancelText="Renew Later"
    />
  ),
  'Accept terms': (isVisible, closeModal) => (
    <PopupModal
      {...{ isVisible, closeModal }}
      showMoveinTerms
      confirmText={longText}
      onTcTapped={nothing}
      onSubmitTapped={closeModal}
    />
  ),
  // Fills all three information texts, with the long one in the middle, to show how the lines
  // share the space.
  Notice: (isVisible, closeModal) => (
    <AlertPopModel
      {...{ isVisible, closeModal }}
      message="warning"
      information="Your building takes no move-outs on Fridays."
      information2={longText}
      information3="The lift is free on 5 January."
    />
  ),
  // Called as a plain function and not mounted as a component, so what it does runs as part of the
  // render of `PopUpShelf`. It is called on every render, also while closed, with `isVisible`
  // false.
  Instruction: (isVisible, closeModal) => showInstructionMessage(isVisible, longText, closeModal),
  'From date': (isVisible, backToMainModal) => (
    <StatementStartDateFilter {...{ isVisible, backToMainModal }} saveStartDate={backToMainModal} />
  ),
  'To date': (isVisible, backToMainModal) => (
    <StatementToDateFilter {...{ isVisible, backToMainModal }} saveEndDate={backToMainModal} />
  ),
  // A saved date is dropped here, whereas the two date filters above use their save callback to
  // close.
  Calendar: (isVisible, backToMainModal) => (
    <CalendarComponent {...{ isVisible, backToMainModal }} saveDate={nothing} />
  ),
  Comment: (isVisible, closeModal) => (
    <CommentModal {...{ isVisible, closeModal }} submitComment={nothing} attachmentShow />
  ),
  // `onClose` ends up as `hide`, which takes no arguments, so whatever the sheet passes along on
  // submit is ignored.
  Survey: (open, onClose) => (
    <SurveySheet
      {...{ open, onClose }}
      questions={[{ id: 1, text: 'How was the visit?' }]}
      onSubmit={onClose}
    />
  ),
  // The picture goes to `nothing`, so no photo is kept.
  Camera: (isModalVisible, onClose) => (
    <CameraModal {...{ isModalVisible, onClose }} passImageToParent={nothing} />
  ),
  // Pressing the mark and pressing its button both close the guide.
  Guide: (visible, close) => (
    <GuideMark
      name={guide}
      title="Request a Service"
      description={longText}
      visible={visible}
      left="50%"
      top={100}
      onButtonPress={close}
      onMarkPress={close}
    />
  ),
}

export function PopUpShelf() {
  // Holds a key of `layers` while that layer is open. A single name, instead of a flag for each
  // layer, means that opening one closes the one before.
  const [shown, setShown] = useState('')
  // Goes back to the starting value, which matches no key of `layers`, so all of them get false.
  const hide = () => setShown('')
  // The closed layers stay in the tree with their flag set to false, which gives each the chance
  // to play its way out. Each is keyed by its name, so it keeps its own state between openings.
  // The promises of `showAlert` and `showResult` are dropped with `void`, as no answer is used
  // here. The box at the end gives the loader mask a text to lie over.
  return (
    <Shelf name="Pop-ups and sheets">
      <Row>
        {Object.keys(layers).map((name) => (
          <KeldButton key={name} title={name} onPress={() => setShown(name)} />
        ))}
        <KeldButton
          title="Alert"
          onPress={() =>
            void showAlert({ title: 'Logout Alert', message: longText, buttons: ['Cancel', 'logout'] })
          }
        />
        <KeldButton
          title="Result"
          onPress={() => void showResult({ title: 'Done', message: 'We have your request.' })}
        />
        <KeldButton
          title="Long refusal"
          onPress={() => void showResult({ icon: 'error', title: 'Error', message: longText.repeat(12) })}
        />
      </Row>
      {Object.entries(layers).map(([name, draw]) => (
        <Fragment key={name}>{draw(shown === name, hide)}</Fragment>
      ))}
      <View style={{ height: 120 }}>
        <CustomText look="body">{longText}</CustomText>
        <LoaderMask />
      </View>
    </Shelf>
  )
}
