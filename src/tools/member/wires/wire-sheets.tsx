/*
 * Draws the two sheets of a transfer: the list of the other careers, and the form for the amount
 * once one of them is tapped. The form keeps what is typed, while `send.ts` decides whether it may
 * be sent and does the sending. The same check runs on each render to give the button its
 * obstacle, and again when the wire is sent. A sent wire closes the sheet; a refused one leaves it
 * open for another try.
 */
import { useState } from 'preact/hooks';
import { formatMoney } from '../../../core/format';
import { count } from '../../../core/numbers';
import { open } from '../../../core/page';
import { answerThrown, whyNot } from '../../../core/refusal';
import type { SlotMeta } from '../../../core/saving/slot-registry';
import { state } from '../../../core/state';
import { asNamed, inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { closeModal, showModal } from '../../../shell/overlays/modal';
import { AmountField } from '../../../ui/amount-field';
import { Avatar } from '../../../ui/avatar';
import { Chip } from '../../../ui/chip';
import { EmptyState } from '../../../ui/empty-state';
import { Figure } from '../../../ui/figure';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import { SheetRow } from '../../../ui/sheet-row';
import { DEFAULT_AVATAR } from '../../../ui/sleeve';
import { unknownArtist } from '../../../ui/unknown-artist';
import { checkWire, executeTransfer, otherCareers } from './send';

export const openTransferMenu = (): void => showModal('Multiverse Transfer', Careers);

/** Without a photo, the other artist looks as in the list of careers, not like the one who is playing. */
const portraitOf = ({ avatar, genre, sex }: SlotMeta): string | null =>
  avatar === DEFAULT_AVATAR ? unknownArtist({ genre, sex: sex ?? 'Male' }) : avatar;

function Careers() {
  const careers = otherCareers();
  if (careers.length === 0) {
    const begin = () => {
      closeModal();
      open('mainMenu');
    };
    return (
      <EmptyState icon="right-left" title="No other active careers found. Start a new save slot first.">
        <MainButton onClick={begin}>Main Menu</MainButton>
      </EmptyState>
    );
  }
  return (
    <div class="text-ink">
      <div class="text-center">
        <Icon name="right-left" class="mb-2 text-[32px] text-violet-light" />
        <p class="small">Select another timeline to send cash to.</p>
      </div>
      {careers.map((career) => (
        <SheetRow
          key={career.slot}
          picture={<Avatar name={career.name} picture={portraitOf(career)} size={44} />}
          value={
            <>
              Slot {career.slot}: <bdi>{career.name}</bdi>
            </>
          }
          line={formatMoney(career.cash)}
          chevron
          onClick={() => showModal(sentence`Transfer to ${asNamed(career.name)}`, Wire, { career })}
        />
      ))}
    </div>
  );
}

const SHARES = [0.25, 0.5, 1];
/**
 * The field starts with this even if the career has less. With 400,000 in cash, `checkWire`
 * objects to the suggestion until the player lowers it.
 */
const SUGGESTED = 1_000_000;

function Wire({ career }: { career: SlotMeta }) {
  // Cents are dropped, so the chip for the whole balance doesn't ask for more than there is.
  const cash = Math.floor(count(state.cash));
  const [typed, type] = useState<number | null>(SUGGESTED);
  const [isSending, setSending] = useState(false);
  // An emptied field is null and counts as 0, which `checkWire` refuses.
  const dollars = typed ?? 0;
  // After a success `isSending` stays true while the sheet closes, so the button can't be used
  // again. Only a failure enables it.
  const send = async () => {
    setSending(true);
    try {
      await executeTransfer(career.slot, dollars);
      closeModal();
    } catch (thrown) {
      setSending(false);
      // `answerThrown` deals with the errors it knows. Others are thrown on, so that they don't
      // vanish here.
      if (!answerThrown(thrown)) throw thrown;
    }
  };
  return (
    <div class="text-ink">
      <p class="label text-center">Your Balance</p>
      <Figure size={40} class="mt-1 mb-4 text-center">
        {formatMoney(cash)}
      </Figure>
      <AmountField label="Amount to Send" isNamed value={typed} onChange={type} />
      <div class="my-3 flex flex-wrap justify-center gap-2">
        {SHARES.map((share) => {
          // Parts are whole dollars, rounded down. A balance of 1,001 gives 250, 500 and 1,001.
          const part = Math.floor(cash * share);
          // With no cash every part is 0, and so is an empty field. Without the first condition
          // all the chips would then look chosen.
          return (
            <Chip key={share} isOn={dollars > 0 && dollars === part} onClick={() => type(part)}>
              {share === 1 ? inSense('All', 'of an amount') : `${100 * share}%`}
            </Chip>
          );
        })}
      </div>
      <p class="small mb-3 text-center">{sentence`Arrives when you next open ${career.name}.`}</p>
      <div class="grid gap-2">
        <MainButton
          disabled={isSending}
          obstacle={whyNot(() => checkWire(dollars))}
          onClick={() => void send()}
        >
          {isSending ? 'Sending…' : 'SEND WIRE'}
        </MainButton>
        <PlainButton disabled={isSending} onClick={openTransferMenu}>
          Back
        </PlainButton>
      </div>
    </div>
  );
}
