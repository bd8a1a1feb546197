import { sendMail } from '../../common/mail';
import { CHART_DATA } from '../../core/chart-world';
import { formatCompact } from '../../core/format';
import { showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { owe } from '../../core/this-career';
import { sentence } from '../../i18n/sentence';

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
  showToast('Sending...', `Emailing ${name}...`);
  owe(1_500, () => {
    if (kind === 'checkin') answerCheckIn(name);
    else answerRequest(name);
    updateUI();
  });
}

function answerCheckIn(name: string): void {
  sendMail('reply', {
    sender: name,
    subject: 'Re: Checking in',
    body: `Hey ${state.name}! Good to hear from you. We should link up in the studio sometime.`,
  });
  showToast('Reply Received', sentence`${name} wrote back.`);
}

/** Artists agree if the player has at least half their buzz, and pay for the verse. */
function answerRequest(name: string): void {
  const artist = CHART_DATA.artists.find((artist) => artist.name === name);
  const buzz = artist?.buzz ?? 1_000;
  if (state.buzz < buzz * 0.5) {
    sendMail('info', {
      sender: `${name} Mgmt`,
      subject: 'Collaboration Inquiry',
      body: `Thank you for reaching out. ${name} is currently fully booked and not taking new features. Best of luck.`,
    });
    showToast('Rejected', 'They politely declined.');
    return;
  }
  const offer = Math.floor(buzz * 10);
  sendMail('feature_request', {
    sender: name,
    subject: 'Re: Collab Request',
    body: `I'm down. My rate is usually higher, but for you I'll do it for $${formatCompact(offer)}. Attach the contract if you're ready.`,
    data: { offer, artistPic: artist?.pic ?? null },
  });
  showToast('Offer Received', 'Check your inbox!');
}
