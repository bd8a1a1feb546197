/*
 * Shows the messages about blocked posts and decided appeals, all in the same Notice frame. The
 * warning and appeal numbers come in as props, counted from 1, while the strikes are read from the
 * state when the refusal is drawn. Each message has one button, which closes it.
 */
import type { ComponentChildren } from 'preact';
import { state } from '../../../core/state';
import { closeModal } from '../../../shell/overlays/modal';
import { returnToApp } from '../../../shell/phone/open-app';
import { Icon } from '../../../ui/icon';
import offer from '../pieces/offer.module.css';
import { PillButton } from '../pieces/pill-button';

/** Tells the player that a post was blocked, and how many warnings they have. */
export const PolicyWarning = ({ warning }: { warning: number }) => (
  <Notice sign="triangle-exclamation" tone="text-gold" heading="Hateful language blocked">
    <p>
      This post was not published. Ordinary swearing is allowed, but hateful slurs are not. This is warning{' '}
      {warning} of 2.{' '}
      {warning === 1
        ? 'A second blocked post brings one final warning.'
        : 'A third blocked post may suspend your account.'}
    </p>
    <PillButton onClick={closeModal}>Understood</PillButton>
  </Notice>
);

export function AppealApproved() {
  // The decision arrives some time after the appeal form has closed, when the player may be
  // elsewhere in the game. The button therefore also leads back to Chirp.
  const goBack = () => {
    closeModal();
    returnToApp('Chirp');
  };
  return (
    <Notice sign="circle-check" tone="text-(--good)" heading="Suspension Lifted">
      <p>
        Chirp Trust &amp; Safety reviewed your appeal and lifted the suspension. Your account has been
        restored.
      </p>
      <PillButton onClick={goBack}>Back to Chirp</PillButton>
    </Notice>
  );
}

/** The refusals of the first, the second and every later appeal. */
const DENIALS = [
  'The review team upheld the suspension. Your account will be automatically restored when the suspension period ends.',
  'After careful review, our Trust & Safety team has decided to maintain the suspension. Please reflect on our community guidelines before your next appeal.',
  'This is your final warning. The suspension stands. Any further violations will result in permanent account termination.',
];

/**
 * The first appeal takes text 0 and the third takes text 2; a fifth also gets text 2, because the
 * number is capped at the length of the list. The strike line starts with the second suspension,
 * as the first one sets chirpStrikes to 1. The "2 weeks" is fixed text and must match
 * COOLDOWN_WEEKS in the appeal code.
 */
export const AppealDenied = ({ appeal }: { appeal: number }) => (
  <Notice sign="circle-xmark" tone="text-down" heading="Appeal Denied">
    <p>{DENIALS[Math.min(appeal, DENIALS.length) - 1]}</p>
    {state.chirpStrikes > 1 && (
      <p class="font-bold text-down">
        Strike {state.chirpStrikes} of 3 — You are approaching permanent termination.
      </p>
    )}
    <p class="small">You may appeal again in 2 weeks.</p>
    <PillButton quiet onClick={closeModal}>
      Close
    </PillButton>
  </Notice>
);

interface NoticeProps {
  /** The name of an icon, and its colour as a class. */
  sign: string;
  tone: string;
  heading: string;
  children: ComponentChildren;
}

/**
 * The tone colours only the icon; the heading and the content keep the colours of the offer styles
 * or bring their own.
 */
const Notice = ({ sign, tone, heading, children }: NoticeProps) => (
  <div class={offer.offer}>
    <span class={`${offer.emblem} ${tone}`}>
      <Icon name={sign} />
    </span>
    <h3>{heading}</h3>
    {children}
  </div>
);
