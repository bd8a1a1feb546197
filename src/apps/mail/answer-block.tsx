/*
 * Draws the answers that a mail still allows and passes the chosen one to answerMail. The list
 * from answersTo decides what appears: no answers give a note or nothing, a feature request gets a
 * form with a counter offer, and other mails get one main button with an optional second one. The
 * components hold no answer rules of their own, and the typed amount is the only state kept here.
 */
import { useState } from 'preact/hooks';
import { formatMoney } from '../../core/format';
import type { Email } from '../../core/record/mail';
import { Figure } from '../../ui/figure';
import { Icon } from '../../ui/icon';
import { NumberInput } from '../../ui/number-input';
import { WideButton } from '../../ui/wide-button';
import { type Answer, answerMail, answersTo } from './answers';
import css from './mail.module.css';

/** The possible answers to a mail. Nothing for mails that only inform. */
export function AnswerBlock({ mail }: { mail: Email }) {
  // The order carries meaning: the first answer becomes the main button and the second the quieter
  // one. A third would not be shown.
  const [answer, other] = answersTo(mail);
  // An answered mail ends up here once none of its answers can be repeated. Answers marked as
  // staying, such as those of a wrapped mail, keep their buttons even after the mail was acted on.
  if (!answer)
    return mail.actionTaken ? (
      <p class={`${css.answer} flex items-center justify-center gap-2 font-[650] text-up`}>
        <Icon name="circle-check" />
        Action Completed
      </p>
    ) : null;
  // The form needs both answers, with accepting first, as they stand in the list for this kind of
  // mail.
  if (mail.type === 'feature_request') return <Offer mail={mail} accept={answer} decline={other!} />;

  const heading = headingOf(mail);
  return (
    <section class={css.answer}>
      {heading && (
        <>
          <h2 class="title text-[17px]">{heading[0]}</h2>
          <p class="small mt-0.5 mb-3">{heading[1]}</p>
        </>
      )}
      <WideButton look={css.main!} onClick={() => answerMail(mail.id, answer)}>
        {answer.name}
      </WideButton>
      {other && (
        <button
          type="button"
          class="mt-2 -mb-2 min-h-11 w-full font-[640] text-ink-2"
          onClick={() => answerMail(mail.id, other)}
        >
          {other.name}
        </button>
      )}
    </section>
  );
}

/**
 * Only two kinds of mail have a heading. For the others the buttons stand alone.
 */
function headingOf(mail: Email): readonly [title: string, line: string] | undefined {
  // The year is left blank if the mail's data lacks it.
  if (mail.type === 'wrapped') {
    return [`Wrapped ${mail.data?.year ?? ''} 🎉`, 'Your year in music is ready.'];
  }
  return mail.type === 'event_invite' ? ['Official Invitation', 'Exclusive Industry Event'] : undefined;
}

interface OfferProps {
  mail: Email<'feature_request'>;
  accept: Answer;
  decline: Answer;
}

/** The player can accept the offered money or ask for another amount. */
function Offer({ mail: { id, data }, accept, decline }: OfferProps) {
  // A mail without data or without an amount counts as an offer of zero.
  const offer = data?.offer ?? 0;
  // The offer is only the starting value, and later redraws keep what the player entered. If the
  // amount is null, accepting sends the offer instead, whereas an entered zero is sent as 0.
  const [counter, ask] = useState<number | null>(offer);
  return (
    <section class={css.answer}>
      <div class="mb-3 flex items-baseline justify-between">
        <h2 class="title text-[17px]">Collab Offer</h2>
        <span class="small">Official Contract</span>
      </div>
      <div class="mb-3 grid grid-cols-2 gap-2 large-text:grid-cols-1">
        <div class={css.tile}>
          <span class="label">Their Offer</span>
          <Figure size={24} class="mt-1.5">
            {formatMoney(offer)}
          </Figure>
        </div>
        <label class={`${css.tile} ${css.counter}`}>
          <span class="label">Counter</span>
          <span class="figure mt-1.5 flex text-[24px]">
            $
            <NumberInput id={`negotiate-price-${id}`} value={counter} usual={offer} onChange={ask} />
          </span>
        </label>
      </div>
      <div class="flex gap-2">
        <WideButton
          look={css.main!}
          icon="check"
          onClick={() => answerMail(id, accept, String(counter ?? offer))}
        >
          {accept.name}
        </WideButton>
        <button
          type="button"
          aria-label={decline.name}
          class="h-[54px] w-16 shrink-0 rounded-full bg-riser text-[18px]"
          onClick={() => answerMail(id, decline)}
        >
          <Icon name="xmark" />
        </button>
      </div>
    </section>
  );
}
