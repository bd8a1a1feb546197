/*
 * Draws a single mail with its sender, date, text and answers. The page gets an id and not the
 * mail, so `LetterView` looks the mail up at each drawing and `Letter` can rely on having one. The
 * monthly payout is drawn as a statement from its data, other kinds as text.
 */
import type { Email } from '../../core/record/mail';
import { eachTextOrName, textOrName } from '../../i18n/in-language';
import { useLeaveIfGone } from '../../shell/phone/app-pages';
import { closeApp } from '../../shell/phone/open-app';
import { goBack } from '../../shell/router/path';
import { Icon } from '../../ui/icon';
import { AnswerBlock } from './answer-block';
import { cvtMailDisplayDate, deleteEmail, mailOf, type Pages } from './inbox';
import { lookOf } from './kinds';
import css from './mail.module.css';
import { Sender } from './sender';
import { Statement } from './statement';

/** One mail, with the answers at the bottom of the screen. */
export function LetterView({ id }: Pages['letter']) {
  // Undefined once the mail is deleted, and also for a kind that is never shown.
  const mail = mailOf(id);
  // Has to stand before the return, since hooks must run in the same order whether or not the mail
  // exists.
  useLeaveIfGone(mail);
  return mail ? <Letter mail={mail} /> : null;
}

function Letter({ mail }: { mail: Email }) {
  // Kinds without a look of their own, such as `tax`, are labelled "Message".
  const { label } = lookOf(mail.type);
  // Deleting takes no question here, unlike clearing the inbox, and leaves the app instead of
  // going back to the list.
  const remove = () => {
    deleteEmail(mail.id);
    closeApp();
  };
  return (
    <div class={css.page}>
      <header class="flex items-center justify-between px-edge pt-[max(env(safe-area-inset-top),12px)] pb-2">
        <button type="button" aria-label="Back to inbox" class="-ml-3 size-11 text-[18px]" onClick={goBack}>
          <Icon name="chevron-left" />
        </button>
        <span class="label">{label}</span>
        <button type="button" aria-label="Delete message" class="-mr-3 size-11 text-[17px]" onClick={remove}>
          <Icon name="trash-can" />
        </button>
      </header>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: nothing in it takes the focus, and keys have to scroll it. */}
      <article tabIndex={0} class={css.sheet}>
        <h1 dir="auto" class="title text-[24px] break-words">
          {textOrName(mail.subject)}
        </h1>
        <div class="mt-4 flex items-center gap-3 border-line border-b pb-4">
          <Sender mail={mail} />
          <div class="min-w-0">
            <b dir="auto" class="block break-words font-[680] leading-tight">
              {textOrName(mail.sender)}
            </b>
            <span class="small">
              <span>{cvtMailDisplayDate(mail)}</span> · <span>{label}</span>
            </span>
          </div>
        </div>
        {mail.type === 'monthly_pay' ? (
          <Statement figures={mail.data} />
        ) : (
          <p dir="auto" class="mt-4 text-[16px] leading-relaxed break-words whitespace-pre-line">
            {eachTextOrName(mail.body)}
          </p>
        )}
      </article>
      <AnswerBlock mail={mail} />
    </div>
  );
}
