import type { Email } from '../../src/core/record/mail';
import { dateText, idIn } from '../world/calendar';

/** One mail of each kind that looks different. The last one was written in this week. */
export function mails(now: number): Email[] {
  const kinds: Pick<Email, 'sender' | 'subject' | 'body' | 'type' | 'data'>[] = [
    {
      type: 'feature_request',
      sender: 'Ida Marlow',
      subject: 'Collab Request: Ida Marlow',
      body: 'Hey Nova,\n\nI have a second verse with nobody on it, and it sounds like you. Are you in?',
      data: { offer: 24_000, artistBuzz: 2_900 },
    },
    {
      type: 'monthly_pay',
      sender: 'Corvanta Distribution',
      subject: 'Your monthly statement',
      body: 'What your music and your channels earned this month.',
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
      body: 'You are on the list.\n\nThe ticket is $25,000. Dress for the cameras.',
      data: { eventId: 'met_gala' },
    },
    {
      type: 'tax',
      sender: 'Revenue Office',
      subject: 'Annual assessment',
      body: 'Your cash was assessed at $210,000. At a rate of 12% that makes $25,200, which was collected today.',
      data: { assessed: 210_000, tax: 25_200, pct: 0.12, tier: 'Established' },
    },
    {
      type: 'reply',
      sender: 'Maximiliana Featherstonehaugh-Oyelaran',
      subject:
        'Re: That demo you sent me the night before the flight, and everything you said about the bridge',
      body: 'I played it four times before take-off. Leave the bridge alone.',
    },
  ];
  return kinds.map((mail, ago) => ({
    ...mail,
    id: idIn(now - ago, 40),
    time: dateText(now - ago),
    read: ago > 2,
  })) as Email[];
}
