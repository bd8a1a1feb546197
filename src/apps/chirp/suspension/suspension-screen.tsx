/*
 * Shows a suspended player either the closed account or the running suspension, as
 * chirpPermaBanned decides, with a way out of the app below both. The closed account offers
 * chirpStartFromScratch, which clears the ban flags and redraws the page. The running suspension
 * only reads the state: the weeks come from suspend.ts, and an appeal is handed to another screen
 * through open.
 */
import type { ComponentChildren } from 'preact';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { closeApp } from '../../../shell/phone/open-app';
import { Icon } from '../../../ui/icon';
import { PillButton } from '../pieces/pill-button';
import { chirpStartFromScratch, suspensionLength, suspensionWeeksLeft } from './suspend';
import css from './suspension.module.css';

/** The only screen that a suspended player sees in the app. */
export function SuspensionScreen() {
  return (
    <div class={css.screen}>
      {state.chirpPermaBanned ? <Closed /> : <Suspended />}
      <PillButton quiet onClick={closeApp}>
        Go Back
      </PillButton>
    </div>
  );
}

/**
 * Stands in for Suspended from the third suspension on, because suspend() sets chirpPermaBanned
 * once the count exceeds the two lengths in SUSPENSIONS.
 */
const Closed = () => (
  <>
    <Sign icon="skull" />
    <h2>Account Permanently Banned</h2>
    <p>
      Your Chirp account has been permanently terminated for repeated severe violations. Your followers have
      been reset to&nbsp;0. You must rebuild from scratch.
    </p>
    <Box title="Status">Permanent — No appeal available</Box>
    <PillButton onClick={chirpStartFromScratch}>Create New Account</PillButton>
  </>
);

function Suspended() {
  // The strikes follow the number of suspensions, up to 3. The first shows "Strike 1 of 3." and
  // the second adds the warning, since the one after it closes the account.
  const { chirpStrikes: strikes, chirpBanReason, chirpAppealed } = state;
  // Never below 0. A suspension of 3 weeks that began in week 10 leaves 1 in week 12, which is
  // written as "1 week" without the plural s.
  const left = suspensionWeeksLeft();
  return (
    <>
      <Sign icon="ban" />
      <h2>Account Suspended</h2>
      <p>Your Chirp account has been suspended for violating community guidelines.</p>
      {strikes > 0 && (
        <p class={css.strike}>
          Strike {strikes} of 3{strikes > 1 ? ' — Next violation = permanent ban.' : '.'}
        </p>
      )}
      <Box title="Reason">{chirpBanReason || 'Violation of community standards.'}</Box>
      <Box title="Time Remaining">
        <b class={left > 1 ? css.long : css.short}>
          {left} week{left === 1 ? '' : 's'}
        </b>
        <small>Suspension lifts automatically after {suspensionLength()} weeks</small>
      </Box>
      {chirpAppealed ? (
        <p class={css.filed}>Appeal submitted. Decision arrives within 2 weeks.</p>
      ) : (
        <PillButton onClick={() => open('openChirpAppeal')}>Submit Appeal</PillButton>
      )}
    </>
  );
}

const Sign = ({ icon }: { icon: string }) => (
  <span class={css.sign}>
    <Icon name={icon} />
  </span>
);

const Box = ({ title, children }: { title: string; children: ComponentChildren }) => (
  <section class={css.box}>
    <h3 class="label">{title}</h3>
    <div>{children}</div>
  </section>
);
