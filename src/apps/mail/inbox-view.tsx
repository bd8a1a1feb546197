/*
 * Draws the inbox: a search field, the count of mails, the list and the button to write to
 * somebody. The mails come from `inbox()` at each drawing, and the query is the one thing that the
 * view itself remembers. A row either opens its mail through `openMail` or answers it in place
 * through `answerMail`, and both change the shared state. Deleting everything goes through a
 * question first.
 */
import { useEffect, useState } from 'preact/hooks';
import { unreadMails } from '../../common/mail';
import { firstLetters, moneyChange } from '../../core/format';
import { showToast } from '../../core/page';
import type { Email } from '../../core/record/mail';
import { state } from '../../core/state';
import { eachTextOrName, textOrName } from '../../i18n/in-language';
import { confirmSheet } from '../../shell/overlays/question';
import { goBack } from '../../shell/router/path';
import { Change } from '../../ui/change';
import { EmptyState } from '../../ui/empty-state';
import { Growing } from '../../ui/growing';
import { Icon } from '../../ui/icon';
import { RowText } from '../../ui/row-text';
import { useLive } from '../../ui/use-live';
import { answerMail, answersTo } from './answers';
import { ContactList } from './contact-list';
import { atStake, cvtMailDisplayDate, deleteEveryEmail, inbox, isFound, openMail, way } from './inbox';
import css from './mail.module.css';
import { firstLetter, Sender } from './sender';
import { showCard } from './show-card';

export function InboxView() {
  const [query, search] = useState('');
  // The inbox is the first page of `way`, so a second page means that a letter lies on top of it.
  const isCovered = useLive(way.pages).length > 1;
  // Empties the search once a letter is opened, so the player comes back to the full list.
  useEffect(() => {
    if (isCovered) search('');
  }, [isCovered]);
  const mails = inbox();
  // A blank query finds every mail. The number of messages and the "No mail yet" note go by
  // `mails` instead, so a search without a match shows an empty list and not that note.
  const found = mails.filter((mail) => isFound(mail, query));
  // Counts the whole inbox, whatever the search shows.
  const unread = unreadMails();

  return (
    <div class={css.page}>
      <header class="flex items-center gap-2 px-edge pt-[max(env(safe-area-inset-top),12px)]">
        <button type="button" aria-label="Close inbox" class="-ml-3 size-11 text-[18px]" onClick={goBack}>
          <Icon name="chevron-left" />
        </button>
        <label class={css.search}>
          <Icon name="magnifying-glass" />
          <input
            id="cvt-mail-search"
            type="search"
            dir="auto"
            aria-label="Search in mail"
            placeholder="Search in mail"
            value={query}
            onInput={({ currentTarget }) => search(currentTarget.value)}
          />
        </label>
        <span
          aria-hidden="true"
          class="ml-1 grid size-9 shrink-0 place-items-center rounded-full bg-violet font-bold text-white"
        >
          {firstLetter(state.name)}
        </span>
      </header>
      <div class="custom-scroll min-h-0 flex-1 px-edge">
        <div class="flex flex-wrap items-center gap-x-3 pt-5 pb-3">
          <h1 class="figure text-[34px]">Inbox</h1>
          {unread > 0 ? (
            <span class="rounded-full bg-violet px-2.5 py-1 text-label font-bold text-white">
              {unread} NEW
            </span>
          ) : (
            <span class="small bar-text pt-2.5">
              {mails.length === 1 ? '1 message' : `${mails.length} messages`}
            </span>
          )}
          <button
            type="button"
            class="finger bar-text ml-auto text-[14px] font-[650] text-violet"
            onClick={clearAll}
          >
            Clear all
          </button>
        </div>
        {mails.length === 0 ? (
          <EmptyState icon="inbox" title="No mail yet">
            Industry messages will appear here.
          </EmptyState>
        ) : (
          <ul aria-label="Inbox">
            <Growing onePhone={7}>
              {found.map((mail) => (
                <Row key={mail.id} mail={mail} />
              ))}
            </Growing>
          </ul>
        )}
      </div>
      <button type="button" class={css.compose} onClick={() => showCard('Contacts', ContactList)}>
        <Icon name="pen" />
        Compose
      </button>
    </div>
  );
}

/** No figure is cut off: "$26.1" would be little of $26.1K, and of "$26,1 Mrd.". */
function openingOf(text: string): string {
  const opening = firstLetters(text, 95);
  return opening === text ? text : opening.replace(/[+$-]*\d[\d.,]*(?:\u00a0\S*)*$/, '');
}

/** A mail in the list, with a button for the most common answer. */
function Row({ mail }: { mail: Email }) {
  const { id, sender, subject, body, read } = mail;
  // The first answer is the one on the button. For a collaboration that is "Accept Deal", and as
  // no price is typed here, the offer counts as it stands. Without an open answer there is no
  // button.
  const [answer] = answersTo(mail);
  // Zero means that no money is involved, and then no figure is drawn.
  const dollars = atStake(mail);
  // The body is reduced to four lines, then translated, then shortened, so that the cut falls in
  // the text that the player reads.
  return (
    <li class={css.row}>
      <span class={read ? '' : css.unread}>
        <Sender mail={mail} />
      </span>
      <div class="grid min-w-0 grid-cols-1">
        <RowText onClick={() => openMail(id)}>
          <span class={`${css.line} ${read ? 'text-ink-2' : 'font-[720]'}`}>
            <span dir="auto">{textOrName(sender)}</span>
            <time class="small font-[560]">{cvtMailDisplayDate(mail)}</time>
          </span>
          <span class={`${css.line} text-[14px] ${read ? '' : 'font-[680]'}`}>
            <span dir="auto">{textOrName(subject)}</span>
            {dollars !== 0 && <Change by={dollars} format={moneyChange} class="font-bold" />}
          </span>
          <span dir="auto" class={`small line-clamp-3 large-text:line-clamp-none ${css.preview}`}>
            {openingOf(eachTextOrName(body.split('\n', 4).join('\n')))}
          </span>
        </RowText>
        {answer && (
          <button type="button" class={`finger ${css.pill}`} onClick={() => answerMail(id, answer)}>
            {answer.name}
          </button>
        )}
      </div>
    </li>
  );
}

const ClearInbox = () => (
  <>
    <span class="block text-[44px] leading-tight">🗑️</span>
    <b class="block">Delete All Emails?</b>
    This cannot be undone.
  </>
);

/**
 * Looks at all stored mails, not just the visible ones. If only hidden ones are left, the list
 * says "No mail yet" but the question still comes, and `deleteEveryEmail` removes them too.
 */
function clearAll(): void {
  if (state.emails.length === 0) showToast('Empty', 'No emails to delete.');
  else
    confirmSheet(<ClearInbox />, deleteEveryEmail, {
      title: 'Clear Inbox',
      yesLabel: 'Delete All',
      isLight: true,
    });
}
