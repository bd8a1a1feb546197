/*
 * Shows how an artist answered a request for a feature, in a modal. showCollabAnswer picks the
 * heading by the kind of answer and hands the answer on to Answer, which picks the matching card.
 * The code only reports the result: it neither charges the fee nor adds the guest.
 */
import type { ComponentChildren } from 'preact';
import { formatCompact, formatMoney } from '../../../core/format';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { closeModal, showModal } from '../../../shell/overlays/modal';
import { MainButton } from '../../../ui/main-button';
import type { CollabAnswer } from './collab-talks';

/**
 * The Record type demands a title for every kind, so a new kind of answer fails to compile until
 * it has one.
 */
const TITLES: Record<CollabAnswer['kind'], string> = {
  ignored: 'Left on Read 📱',
  accepted: 'Offer Accepted! 🤝',
  declined: 'Offer Declined ❌',
};

export const showCollabAnswer = (answer: CollabAnswer): void =>
  showModal(TITLES[answer.kind], Answer, { answer });

function Answer({ answer }: { answer: CollabAnswer }) {
  // Switching on kind narrows the type: the buzz needed is read only for an ignored request, the
  // price only for an accepted one and the reason only for a refusal.
  switch (answer.kind) {
    case 'ignored':
      return (
        <Card picture={<Emoji>👻</Emoji>} title={sentence`${answer.name} ignored you.`}>
          {sentence`“Who is this? Get your buzz up to ${<b class="text-ink">{formatCompact(answer.requiredBuzz)}</b>} before you DM me.”`}
        </Card>
      );
    case 'accepted':
      return (
        <Card picture={<Signed />} title={sentence`${<bdi>{answer.name}</bdi>} is in!`}>
          They agreed to the feature for {formatMoney(answer.price)}.
          <span class="small mt-2 block">Added to Studio Session</span>
        </Card>
      );
    case 'declined':
      return (
        <Card picture={<Emoji>😠</Emoji>} title="Deal Fell Through">
          {sentence`Management cited ${(
            <b key="reason" class="text-ink">
              {answer.reason}
            </b>
          )}.`}
          <span class="small mt-2 block">Try someone else.</span>
        </Card>
      );
  }
}

interface CardProps {
  /**
   * An element rather than an icon name, because an accepted offer shows a drawn badge and the
   * others an emoji.
   */
  picture: ComponentChildren;
  title: ComponentChildren;
  children: ComponentChildren;
}

/**
 * The frame shared by all three answers, so the OK button that closes the modal is written once.
 */
function Card({ picture, title, children }: CardProps) {
  return (
    <div class="flex flex-col items-center pt-2 text-center">
      {picture}
      <p class="title mt-4 max-w-full text-balance break-words text-ink">{title}</p>
      <p class="mt-1.5 mb-5 text-balance">{children}</p>
      <MainButton onClick={closeModal}>OK</MainButton>
    </div>
  );
}

function Emoji({ children }: { children: string }) {
  return <span class="text-[56px] leading-none">{children}</span>;
}

/**
 * The second argument names the sense of the word, which a translation may need to tell apart from
 * others.
 */
const Signed = () => (
  <span class="grid size-[150px] place-items-center rounded-full bg-[#1aa64b] font-[680] text-[26px] text-white">
    {inSense('Signed', 'a contract')}
  </span>
);
