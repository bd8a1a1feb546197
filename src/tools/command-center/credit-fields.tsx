import { formatMoney } from '../../core/format';
import { sentence } from '../../i18n/sentence';
import { CrewFace } from '../../music/studio/crew-face';
import { Avatar } from '../../ui/avatar';
import { SectionTitle } from '../../ui/section-title';
import { ChoiceButton } from '../choice/choice-field';
import { type Option, openChoice } from '../choice/choice-sheet';
import {
  CREW,
  type CreditChoices,
  type Crew,
  guestPool,
  guestsAmong,
  MOST_CREW,
  MOST_GUESTS,
} from './credits';
import { changePlan } from './plan';

const CREWS: Record<Crew, { label: string; rotating: string }> = {
  producer: { label: 'Producers', rotating: 'Rotate producers' },
  writer: { label: 'Songwriters', rotating: 'Rotate writers' },
  composer: { label: 'Composers', rotating: 'Rotate composers' },
  mixer: { label: 'Mix engineers', rotating: 'Rotate engineers' },
};
const KINDS = Object.keys(CREWS) as Crew[];

/** The option under which everybody has their turn. */
const ROTATE = '__rotate__';

/** Who works on the songs, and who is featured on them. */
export function CreditFields({ choices }: { choices: CreditChoices }) {
  const collab = guestsAmong(choices.collab).map(({ name }) => name);
  return (
    <>
      <SectionTitle title="Choose the credits" />
      <div class="grid grid-cols-2 gap-2 large-text:grid-cols-1">
        {KINDS.map((kind) => (
          <ChoiceButton
            key={kind}
            label={CREWS[kind].label}
            value={choices[kind].join(', ') || CREWS[kind].rotating}
            onClick={() => chooseCrew(kind, choices)}
          />
        ))}
        <div class="col-span-full">
          <ChoiceButton
            label="Collaborators"
            value={collab.join(', ') || 'No collaborators'}
            badge={`${collab.length}/${MOST_GUESTS}`}
            onClick={() => chooseGuests(choices)}
          />
        </div>
      </div>
    </>
  );
}

function chooseCrew(kind: Crew, credits: CreditChoices): void {
  const { roster } = CREW[kind];
  const people = roster.map(
    (person): Option => ({
      value: person.name,
      label: person.name,
      line: person.known,
      picture: () => <CrewFace of={person} size={40} />,
    }),
  );
  const rotation = { value: ROTATE, label: 'Automatic rotation', line: 'Different credit on each track' };
  openChoice(CREWS[kind].label, {
    line: 'Choose several people or use automatic rotation',
    options: [rotation, ...people],
    chosen: credits[kind].length > 0 ? credits[kind] : [ROTATE],
    several: { most: MOST_CREW, alone: ROTATE },
    onDone: (names) => changePlan({ credits: { ...credits, [kind]: names.includes(ROTATE) ? [] : names } }),
  });
}

function chooseGuests(credits: CreditChoices): void {
  openChoice('Collaborators', {
    line: 'Choose up to 4 featured artists',
    options: guestPool().map(({ name, price, pic }) => ({
      value: name,
      label: name,
      line: sentence`${formatMoney(price)} a song`,
      picture: () => <Avatar name={name} picture={pic} size={40} />,
    })),
    chosen: credits.collab,
    several: { most: MOST_GUESTS },
    onDone: (collab) => changePlan({ credits: { ...credits, collab } }),
  });
}
