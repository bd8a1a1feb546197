/*
 * Draws one button for each crew and one for featured artists, each opening a sheet of names. What
 * is picked goes back into the form as lists of names, which creditsFor reads when the songs are
 * recorded. An empty crew list stands for rotation, and the sheet shows it as an option of its
 * own, so the two forms are translated on the way in and on the way out.
 */
import { CrewFace } from '../../music/studio/crew-face';
import { Avatar } from '../../ui/avatar';
import { faceOf } from '../../world/artists/account-picture';
import { ChoiceButton } from '../choice/choice-field';
import { type Option, openChoice } from '../choice/choice-sheet';
import { CREW, type CreditChoices, type Crew, guestPool, MOST_CREW, MOST_GUESTS } from './credits';
import { form } from './record';

/**
 * The rotating text is shown on the button for as long as nobody is picked.
 */
const CREWS: Record<Crew, { label: string; rotating: string }> = {
  producer: { label: 'PRODUCERS', rotating: 'Rotate producers' },
  writer: { label: 'SONGWRITERS', rotating: 'Rotate writers' },
  composer: { label: 'COMPOSERS', rotating: 'Rotate composers' },
  mixer: { label: 'MIX ENGINEERS', rotating: 'Rotate engineers' },
};
/**
 * The order of the keys above is the order of the buttons. The cast is needed because Object.keys
 * is typed as plain strings.
 */
const KINDS = Object.keys(CREWS) as Crew[];

/** The option under which everybody has their turn. */
const ROTATE = '__rotate__';

/** Who works on the songs, and who is featured on them. */
export function CreditFields({ choices }: { choices: CreditChoices }) {
  const { collab } = choices;
  return (
    <section class="mt-5 border-line border-t pt-4">
      <h2 class="title">Choose the credits</h2>
      <p class="small mt-1 mb-3">
        Add several producers, writers, composers or engineers. Featured artists are always limited to four.
      </p>
      <div class="grid gap-2">
        {KINDS.map((kind) => (
          <ChoiceButton
            key={kind}
            label={CREWS[kind].label}
            value={choices[kind].join(', ') || CREWS[kind].rotating}
            hint="Choose several people or rotate automatically"
            badge={choices[kind].length > 0 ? `${choices[kind].length} PICKED` : 'ROTATE'}
            onClick={() => chooseCrew(kind, choices)}
          />
        ))}
        <ChoiceButton
          label="COLLABORATORS"
          value={collab.join(', ') || 'No collaborators'}
          hint="Maximum 4 featured artists"
          badge={`${collab.length}/${MOST_GUESTS}`}
          onClick={() => chooseGuests(choices)}
        />
      </div>
    </section>
  );
}

/**
 * The new credits are spread from the ones this was called with, so the other crews and the guests
 * keep what they had.
 */
function chooseCrew(kind: Crew, credits: CreditChoices): void {
  // The name serves as the value, because the names themselves become the credits. The whole
  // roster is offered, unlike for orders in words, where creditsFor leaves one entry out.
  const people = CREW[kind].roster.map(
    (person): Option => ({
      value: person.name,
      label: person.name,
      line: person.known,
      picture: () => <CrewFace of={person} size={40} />,
    }),
  );
  const rotation = { value: ROTATE, label: 'Automatic rotation · different credit on each track' };
  openChoice(CREWS[kind].label, {
    line: 'Choose several people or use automatic rotation',
    options: [rotation, ...people],
    chosen: credits[kind].length > 0 ? credits[kind] : [ROTATE],
    several: { most: MOST_CREW, alone: ROTATE },
    // The marker must not reach the form: namesFor copies a filled list as it stands, so it would
    // end up as a credit on the songs. A result of only the marker is stored as an empty list.
    onDone: (names) => form.change({ credits: { ...credits, [kind]: names.includes(ROTATE) ? [] : names } }),
  });
}

/**
 * There is no rotation here, so an empty list simply means that nobody is featured. The pool is
 * gathered on each opening and follows the charts of that moment.
 */
function chooseGuests(credits: CreditChoices): void {
  openChoice('COLLABORATORS', {
    line: 'Choose up to 4 featured artists',
    options: guestPool().map((name) => ({
      value: name,
      label: name,
      picture: () => <Avatar name={name} picture={faceOf({ name })} size={40} />,
    })),
    chosen: credits.collab,
    several: { most: MOST_GUESTS },
    onDone: (collab) => form.change({ credits: { ...credits, collab } }),
  });
}
