import { sendMail } from '../../common/mail';
import { type Words, worded } from '../../common/worded';
import { pick } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import { formatCompact } from '../../core/format';
import { showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { owe } from '../../core/this-career';
import { sentence } from '../../i18n/sentence';
import { askForCollab, bookArtist, dropCollab, isBooked } from './booked';
import { BOOKED, GREETINGS, PROPOSALS, TOO_UNKNOWN } from './contacts.data';

export interface Contact {
  name: string;
  buzz: number;
  picture: string;
}

/** Everybody the player can write to: colleagues at the label, then the top artists of the charts. */
export function contacts(): Contact[] {
  const mates = state.label.mates.map(({ name, buzz, img }) => ({ name, buzz, picture: img }));
  const artists = CHART_DATA.artists
    .slice(0, 10)
    .filter(({ isPlayer }) => !isPlayer)
    .map(({ name, buzz, img, pic }) => ({ name, buzz, picture: img || pic }));
  const byName = new Map<string, Contact>();
  for (const contact of [...mates, ...artists])
    if (contact.name !== state.name && !byName.has(contact.name)) byName.set(contact.name, contact);
  return [...byName.values()];
}

/** Sends a mail to another artist. The answer comes a moment later, whatever screen is open by then. */
export function sendArtistEmail(name: string, kind: 'checkin' | 'collab'): void {
  if (kind === 'collab') {
    askForCollab(name);
  }
  showToast('Sending...', `Emailing ${name}...`);
  owe(1_500, () => {
    if (kind === 'checkin') answerCheckIn(name);
    else answerRequest(name);
    updateUI();
  });
}

const answer = (lines: readonly [string, ...string[]], words: Words): string => worded(pick(lines), words);

function answerCheckIn(name: string): void {
  sendMail('reply', {
    sender: name,
    subject: 'Re: Checking in',
    body: answer(GREETINGS, { player: state.name }),
  });
  showToast('Reply Received', sentence`${name} wrote back.`);
}

/** Artists agree if the player has at least half their buzz, but not again for a while. */
function answerRequest(name: string): void {
  const artist = CHART_DATA.artists.find((artist) => artist.name === name);
  const buzz = artist?.buzz ?? 1_000;
  const needed = Math.ceil(buzz * 0.5);
  if (state.buzz < needed || isBooked(name)) {
    dropCollab(name);
    sendMail('info', {
      sender: `${name} Mgmt`,
      subject: 'Collaboration Inquiry',
      body: answer(isBooked(name) ? BOOKED : TOO_UNKNOWN, { artist: name, buzz: formatCompact(needed) }),
    });
    showToast('Rejected', 'They politely declined.');
    return;
  }
  const offer = Math.floor(buzz * 10);
  bookArtist(name);
  sendMail('feature_request', {
    sender: name,
    subject: 'Re: Collab Request',
    body: answer(PROPOSALS, { money: `$${formatCompact(offer)}` }),
    data: { offer, artistBuzz: buzz, artistPic: artist?.pic ?? null },
  });
  showToast('Offer Received', 'Check your inbox!');
}
