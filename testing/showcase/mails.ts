/*
 * Builds a fixed set of inbox mails for the showcase. The texts and figures are written out by
 * hand, while id, date and read state come from each mail's place in the list: place 0 belongs to
 * week `now`, and each later one is a week older. Reordering the list therefore also changes dates
 * and which mails are unread. Nothing is calculated or stored here, so the caller gets new objects
 * from each call.
 */
import type { Email } from '../../src/core/record/mail';
import { dateText, idIn } from '../world/calendar';

/** One mail of each kind that looks different, and a refusal. The first one was written in this week. */
export function mails(now: number): Email[] {
  // The figures agree with each other but aren't derived, so change them together. In the
  // statement, 48,900 from streaming and 12,500 from social apps make the gross of 61,400, and
  // less the cut of 9,210 that leaves 52,190. The tax is 2% of 2,100,000, which is 42,000.
  const kinds: Pick<Email, 'sender' | 'subject' | 'body' | 'type' | 'data'>[] = [
    {
      type: 'feature_request',
      sender: 'Ida Marlow',
      subject: 'Feature Request?',
      body: "Yo, I'm working on a new track and I think you'd fit the vibe perfectly. I can offer $24.0K for a verse. Let me know.",
      data: { offer: 24_000, artistBuzz: 2_900 },
    },
    {
      type: 'monthly_pay',
      sender: 'Revenue Hub · All Platforms',
      subject: 'Monthly Statement: January 2026',
      body: 'Your monthly earnings summary across all platforms.\n\n[STREAMING PAYOUTS]\nSoundify: $26.1K',
      data: {
        gross: 61_400,
        cut: 9_210,
        net: 52_190,
        isSummaryOnly: true,
        breakdown: {
          streamingTotal: 48_900,
          soundify: 26_100,
          itunix: 12_300,
          youtubeAudio: 1_200,
          tidal: 4_800,
          sc: 2_600,
          pulse: 1_900,
          socialTotal: 12_500,
          vidtube: 7_400,
          cliptok: 3_100,
          chirp: 0,
          insta: 2_000,
        },
      },
    },
    {
      type: 'event_invite',
      sender: 'PR Team',
      subject: 'INVITATION: The Fashion Gala',
      body: 'You have been invited to The Fashion Gala.\n\nTicket Cost: $25.0K\nDress Code: Formal',
      data: { eventId: 'met_gala' },
    },
    {
      type: 'tax',
      sender: 'Inland Revenue Service',
      subject: 'Monthly Tax Notice: January 2026',
      body: 'Assessed balance: $2.1M\nTax bracket: Tier 1 (2.0%)\nAmount deducted: $42.0K\n\nThis amount has been automatically withdrawn from your account.',
      data: { assessed: 2_100_000, tax: 42_000, pct: 0.02, tier: 'Tier 1' },
    },
    {
      type: 'info',
      sender: 'Harbor A&R',
      subject: 'Track Passed',
      body: `"Home" isn't there yet. We'd rather wait for a hit than release a maybe.\n\nThe recording isn't there yet. I hear a demo. Revise it. Twelve points of quality can turn this around.\n\n— Ada Moss`,
    },
    {
      type: 'reply',
      sender: 'Maximiliana Featherstonehaugh-Oyelaran',
      subject:
        'Re: That demo you sent me the night before the flight, and everything you said about the bridge',
      body: 'I played it four times before take-off. Leave the bridge alone.',
    },
  ];
  // With `now` = 96 the mails fall in weeks 96 down to 91. Places 0 to 2 stay unread and the rest
  // are read.
  return kinds.map((mail, ago) => ({
    ...mail,
    id: idIn(now - ago, 40),
    time: dateText(now - ago),
    read: ago > 2,
  })) as Email[];
}
