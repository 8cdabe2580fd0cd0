/*
 * Lays out the button components in their different looks: active, plain, bordered, inverted,
 * coloured, disabled and with the long sample title. The shelf keeps no state, and its press
 * handlers are `nothing`, so a press here changes nothing on the page.
 */
import { BlueButton } from '../buttons/BlueButton'
import { KeldButton } from '../buttons/KeldButton'
import { LinkButton } from '../buttons/LinkButton'
import { TmButtonBright } from '../buttons/TmButtonBright'
import { longText, nothing, Row, Shelf } from './Shelf'

/**
 * "Pay Now" gets a `disabledMessage` in place of a press handler, to show a disabled button that
 * has a reason to give.
 */
export const ButtonShelf = () => (
  <Shelf name="Buttons">
    <KeldButton title="Submit" active onPress={nothing} />
    <KeldButton title="Cancel" onPress={nothing} />
    <KeldButton title="Upload" active showBorder asterisk onPress={nothing} />
    <KeldButton title="Pay Now" active disabled disabledMessage="Nothing is due" />
    <KeldButton title={longText} active onPress={nothing} />
    <TmButtonBright title="Login" onPress={nothing} />
    <TmButtonBright title="Register" inverted onPress={nothing} />
    <Row>
      <BlueButton title="GOING" blue onPress={nothing} />
      <BlueButton title="MAYBE" onPress={nothing} />
      <BlueButton title="NOT GOING" red onPress={nothing} />
      <BlueButton title="REPLACE" primary onPress={nothing} />
      <LinkButton onPress={nothing}>Forgot?</LinkButton>
      <LinkButton onPress={nothing} disabled>
        Resend
      </LinkButton>
    </Row>
  </Shelf>
)
