/*
 * Lists the people the player can write to, with two buttons for each of them. `contacts()`
 * supplies the rows, and both buttons go through `sendArtistEmail`, which shows a toast at once
 * and delivers the answer later.
 */
import { formatCompact } from '../../core/format';
import { closeModal } from '../../shell/overlays/modal';
import { About } from '../../ui/about';
import { Avatar } from '../../ui/avatar';
import { type Contact, contacts, sendArtistEmail } from './contacts';
import css from './mail.module.css';

/**
 * The name can serve as the key because `contacts()` keeps one entry per name, even for a label
 * mate who is also in the charts.
 */
export const ContactList = () => (
  <div class={css.card}>
    <p class="small">Network with other artists to build relationships.</p>
    <ul class="mt-2 divide-y divide-line">
      {contacts().map((contact) => (
        <Row key={contact.name} contact={contact} />
      ))}
    </ul>
  </div>
);

function Row({ contact: { name, buzz, picture } }: { contact: Contact }) {
  // Runs while the row is drawn and returns the click handler, so nothing is sent before the tap.
  const write = (kind: 'checkin' | 'collab') => () => {
    sendArtistEmail(name, kind);
    // Closing the card doesn't stop the answer, which is already owed by then.
    closeModal();
  };
  return (
    <li class="flex min-h-16 items-center gap-2 large-text:flex-wrap large-text:py-2">
      <Avatar name={name} picture={picture} size={42} />
      <div class="min-w-0 flex-1 large-text:basis-[70%]">
        <b dir="auto" class="block truncate font-[650] text-ink large-text:whitespace-normal">
          {name}
        </b>
        <span class="small">{formatCompact(buzz)} Buzz</span>
      </div>
      <button
        type="button"
        class="finger h-8 rounded-full bg-riser px-3 text-[13px] font-bold text-ink"
        onClick={write('checkin')}
      >
        Hi
        <About>
          <bdi>{name}</bdi>
        </About>
      </button>
      <button
        type="button"
        class="finger h-8 rounded-full bg-violet-soft px-3 text-[13px] font-bold text-violet-light"
        onClick={write('collab')}
      >
        Collab
        <About>
          <bdi>{name}</bdi>
        </About>
      </button>
    </li>
  );
}
