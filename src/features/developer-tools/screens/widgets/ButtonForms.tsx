/*
 * Shows the app's buttons in their states, grouped in forms for comparison. Nothing is shared
 * between the forms, and only the waiting button gets a press handler. The icon positions and
 * disabled schemes are read from their objects, so a new value appears by itself, but the form
 * names list them by hand and need the same change.
 */
import { Button } from '@/ui/buttons/Button'
import { ButtonComponent, ICON_POS, SCHEME, SCHEME_DISABLED, SIZE } from '@/ui/buttons/ButtonComponent'
import { NextButtonComponent } from '@/ui/buttons/NextButtonComponent'
import { IMAGES } from '@/ui/pictures/images'
import { Form } from './Forms'
import { LONG, TRICKY } from './samples'

const ICON = { width: 25, height: 18 }

/**
 * Stands in for slow work of two seconds. The arrow returns the promise itself, which gives
 * disableOnPromise something to wait for.
 */
const wait = () => new Promise(resolve => setTimeout(resolve, 2000))

/**
 * The long sample is cut with slice, to 90 characters for one kind of button and 60 for another,
 * and a shorter sample would be shown whole.
 */
export function ButtonForms() {
  return (
    <>
      <Form name="Button">
        <Button title="Save" />
      </Form>
      <Form name="large, waits for its work (press it)">
        <Button title="Send" size={Button.SIZE.LARGE} onPress={wait} disableOnPromise />
      </Form>
      <Form name="with a message and a picture">
        <Button title="Start" message="takes two minutes" icon={IMAGES.ICON_DONE_WHITE} imageStyle={ICON} />
      </Form>
      <Form name="disabled; disabled and busy">
        <Button title="Save" disabled />
        <Button title="Save" disabled disableOnPromise />
      </Form>
      <Form name="strange and long texts">
        <Button title={TRICKY} />
        <Button title={LONG.slice(0, 90)} />
      </Form>
      <Form name="NextButtonComponent: arrow, loader, plain, disabled">
        <NextButtonComponent />
        <NextButtonComponent isLoading />
        <NextButtonComponent title="Let’s go" isShowIcon={false} />
        <NextButtonComponent disabled />
      </Form>
      <Form name="ButtonComponent: glare, shadow" style={{ alignItems: 'center', gap: 10 }}>
        <ButtonComponent text="I’ve done!" hasLightning isUseShadow />
        <ButtonComponent text="Try it" scheme={SCHEME.ORANGE} size={SIZE.LARGE} hasLightning />
      </Form>
      <Form name="icon right, left, centre" style={{ alignItems: 'center', gap: 10 }}>
        {Object.values(ICON_POS).map(iconPos => (
          <ButtonComponent key={iconPos} text="Next" icon={IMAGES.RIGHT_ARROW} iconPos={iconPos} />
        ))}
      </Form>
      <Form name="disabled grey, disabled brown, long text" style={{ alignItems: 'center', gap: 10 }}>
        {Object.values(SCHEME_DISABLED).map(schemeDisabled => (
          <ButtonComponent key={schemeDisabled} text="Wait" disabled schemeDisabled={schemeDisabled} />
        ))}
        <ButtonComponent text={LONG.slice(0, 60)} icon={IMAGES.RIGHT_ARROW} />
      </Form>
    </>
  )
}
