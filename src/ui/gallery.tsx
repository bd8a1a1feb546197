/** Shows the shared pieces in both themes, while developing only: open /gallery.html. */
import { type ComponentChildren, render } from 'preact';
import { useState } from 'preact/hooks';
import { formatCompact, formatMoney } from '../core/format';
import { Avatar } from './avatar';
import { Chip } from './chip';
import { CountUp } from './count-up';
import { Cover } from './cover';
import { EmptyState } from './empty-state';
import { FactList } from './fact-list';
import { Figure } from './figure';
import { FigureTile } from './figure-tile';
import { Icon } from './icon';
import { LongList } from './long-list';
import { MainButton } from './main-button';
import { Pill } from './pill';
import { PlainButton } from './plain-button';
import { Plaque } from './plaque';
import { ProgressBar } from './progress-bar';
import { ProgressRing } from './progress-ring';
import { ScreenHeader } from './screen-header';
import { SectionTitle } from './section-title';
import { SegmentedTabs } from './segmented-tabs';
import { SheetRow } from './sheet-row';
import { SONG_ROWS, SongRow } from './song-row';
import { StepBar } from './step-bar';
import { Switch } from './switch';
import './first.css';
import './game.css';
import './icons.css';

/**
 * Long enough to need more room than a row, pill or header on a phone offers. It is handed to
 * several pieces below and to a part of the long list, so one look shows how they cut or wrap a
 * name, including one with an accented letter.
 */
const LONG = 'The Unabridged History of Everything We Never Said (Live in Reykjavík)';

/**
 * Each entry gives a ground colour, a line colour and the path of the line, and becomes a picture
 * that needs no file. The encoding is needed because a bare # would begin the fragment of the
 * address and cut the picture off at its first colour. The second path ends its arc .1 beside its
 * start, since an arc that ends exactly where it began isn't drawn. Users that count through the
 * covers take the remainder by 4, so that number must follow the length of this list.
 */
const COVERS = [
  ['#0b1c3f', '#60a5fa', 'M0 200a100 100 0 0 1 200 0M40 200a60 60 0 0 1 120 0'],
  ['#3b1145', '#ff7a59', 'M100 40a60 60 0 1 0 .1 0M20 150h160'],
  ['#efe9dc', '#e23d2e', 'M0 200 80 0M90 200 170 0'],
  ['#101014', '#c6ff3d', 'M60 60a60 60 0 0 0 0 80M140 60a60 60 0 0 1 0 80'],
].map(
  ([ground, line, path]) =>
    `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200"><path fill="${ground}" d="M0 0h200v200H0z"/><path fill="none" stroke="${line}" stroke-width="22" d="${path}"/></svg>`)}`,
);

/**
 * The counts add up to 4,220,000, the number by which the ring in `Figures` divides them:
 * 1,688,000 becomes a share of 0.4, and the others 0.2, 0.15 and 0.25, together 1. Whoever changes
 * a count must change that divisor and the "4.2M" inside the ring, too. With `as const`, each row
 * stays a tuple, so the count is known as a number and the colour as a string when they are taken
 * apart.
 */
const PLATFORMS = [
  ['Soundify', 1_688_000, '#1db954'],
  ['Tunix', 844_000, '#fc3c44'],
  ['Pulse', 633_000, '#ff0050'],
  ['Tixdal', 1_055_000, '#22d3ee'],
] as const;

/**
 * Stands in wherever a piece takes a handler but a press has nothing to show here. Some rows go
 * without it on purpose of comparison: the same piece then appears with and without a handler.
 */
const nothing = () => {};

/**
 * Rows that strain the layout: ranks of one, two and three digits, a title that is too long, no
 * cover at all, a cover given by file name instead of as a data address, and one row marked as the
 * player's own.
 */
function Songs() {
  // Moves the mark in the tabs and nothing else, as the chart rows below them are fixed. The four
  // names here must match the keys given to `SegmentedTabs`, because its choice goes straight into
  // `setTab`.
  const [tab, setTab] = useState<'songs' | 'albums' | 'artists' | 'countries'>('songs');
  return (
    <>
      <SectionTitle title="Top tracks" aside="48.6M total streams" />
      <SongRow
        rank={1}
        cover={COVERS[0]}
        title="Glass Tide"
        line="12,904,118 streams"
        isPlaying
        onClick={nothing}
      />
      <SongRow
        rank={2}
        cover={COVERS[1]}
        title={LONG}
        line="9,310,557 streams"
        isPlaying={false}
        onClick={nothing}
      />
      <SongRow rank={128} title="No cover" line="0 streams" isPlaying={false} onClick={nothing} />
      <div class="mt-4">
        <SegmentedTabs
          label="Charts"
          tabs={[
            ['songs', 'Songs'],
            ['albums', 'Albums'],
            ['artists', 'Artists'],
            ['countries', 'Countries'],
          ]}
          current={tab}
          onChange={setTab}
        />
      </div>
      <SongRow
        rank={1}
        cover={COVERS[3]}
        title="Midnight Customs"
        line="Juno Vale"
        trailing={<Weeks weeks={9} peak={1} />}
      />
      <SongRow
        rank={4}
        cover={COVERS[2]}
        title={LONG}
        line="Ren Itoh"
        trailing={<Weeks weeks={1} peak={4} />}
      />
      <SongRow
        rank={5}
        isMine
        cover={COVERS[0]}
        title="Glass Tide"
        line="You"
        trailing={<Weeks weeks={4} peak={5} />}
        onClick={nothing}
      />
      <SongRow
        rank={16}
        cover="missing.png"
        title="A picture that is gone"
        line="The Ferns"
        trailing={<Weeks weeks={11} peak={3} />}
      />
      <SongRow
        rank={100}
        cover={COVERS[1]}
        title="Velvet Harbor"
        line="Zola Kay"
        trailing={<Weeks weeks={122} peak={5} />}
      />
    </>
  );
}

/**
 * The two lines at the end of a chart row. Only exactly 1 gets the singular, so 1 gives "1 wk" and
 * 122 gives "122 wks". The rows above use both, and the widest number stands beside a rank of 100.
 */
function Weeks({ weeks, peak }: { weeks: number; peak: number }) {
  return (
    <div class="small">
      <div class="text-ink">{weeks === 1 ? '1 wk' : `${weeks} wks`}</div>
      <div class="text-ink-3">peak {peak}</div>
    </div>
  );
}

/**
 * Most figures come as finished text, so odd widths such as "$1000.0K" can be shown whatever the
 * formatters would make of them. The tiles have a change that is positive, negative, zero or left
 * out. The rings cover the shares 0, 0.62 and 1, and the bars go from 0.01 to 1.4, which is more
 * than full.
 */
function Figures() {
  // Each press on "Earn" triples the amount: 41,870 becomes 125,610, then 376,830. That gives
  // `CountUp` a new goal and, after a few presses, a longer number to fit in.
  const [money, setMoney] = useState(41_870);
  return (
    <>
      <SectionTitle title="Figures" aside={<Pill onClick={() => setMoney(money * 3)}>Earn</Pill>} />
      <p class="small">Total Revenue This Week</p>
      <p class="figure my-2 text-[56px] tracking-[-0.035em]">
        <CountUp to={money} format={formatMoney} />
      </p>
      <Figure size={56}>$184,041,870,112</Figure>
      <div class="my-3 flex flex-wrap gap-1.5">
        <Pill dot="var(--color-up)">Streaming $29.4K</Pill>
        <Pill icon="bolt">24 energy</Pill>
        <Pill trailingIcon="chevron-down" onClick={nothing}>
          Week 96
        </Pill>
        <Pill dot="var(--color-gold)">{LONG}</Pill>
      </div>
      <div class="grid grid-cols-3 gap-2">
        <FigureTile label="Fans" figure="412K" change={8100} />
        <FigureTile label="Listeners" figure="1.9M" change={6} />
        <FigureTile label="Buzz" figure="3,140" change={-120} onClick={nothing} />
        <FigureTile label="Net Worth" figure="$1000.0K" change={0} />
        <FigureTile
          label="Monthly Listeners"
          figure="999,999,999"
          change={812_000_000}
          note="in 184 countries"
        />
        <FigureTile label="Awards" figure="0" note="none yet" />
      </div>
      <div class="card mt-2.5 flex items-center gap-[18px]">
        <ProgressRing
          size={122}
          thickness={13}
          parts={PLATFORMS.map(([, count, colour]) => ({ share: count / 4_220_000, colour }))}
        >
          <p class="figure text-[21px]">4.2M</p>
          <p class="small mt-1 text-label">streams</p>
        </ProgressRing>
        <dl class="flex-1 text-[13px]">
          {PLATFORMS.map(([name, count, colour]) => (
            <div key={name} class="flex items-center gap-2 py-[3.5px]">
              <i class="size-2 rounded-[3px]" style={{ background: colour }} />
              <dt class="flex-1 text-ink-2">{name}</dt>
              <dd class="font-[680]">{formatCompact(count)}</dd>
            </div>
          ))}
        </dl>
      </div>
      <div class="mt-4 flex items-center gap-4">
        <ProgressRing size={64} thickness={5} parts={[{ share: 0.62, colour: 'var(--color-hype)' }]}>
          <span class="figure text-body">62</span>
        </ProgressRing>
        <ProgressRing size={64} thickness={5} parts={[{ share: 0, colour: 'var(--color-violet)' }]} />
        <ProgressRing size={64} thickness={5} parts={[{ share: 1, colour: 'var(--color-violet)' }]}>
          <Icon name="check" class="text-violet-light" />
        </ProgressRing>
        <div class="grid flex-1 gap-3">
          <ProgressBar value={0.64} label="Level" />
          <ProgressBar value={0.01} label="Barely" />
          <ProgressBar value={1.4} label="Full" colour="var(--color-up)" />
        </div>
      </div>
    </>
  );
}

/**
 * Puts `SheetRow` through its combinations: with and without a label, a second line, a chevron, a
 * tone or a colour of its own. The locked row has both a handler and `disabled`, so the two can be
 * tried together.
 */
function Rows() {
  // Belongs to the switch in the "Vibration" row. That row has no handler itself, so the switch is
  // what changes the value, and it carries its own label.
  const [isOn, setIsOn] = useState(true);
  return (
    <>
      <SectionTitle title="Credits" />
      <div class="card py-1">
        <SheetRow
          icon="pen-nib"
          label="Writer"
          value="Nova Reed"
          trailing={<Price price="$10.0K" gain="+14 quality" />}
          onClick={nothing}
        />
        <SheetRow
          icon="sliders"
          label="Producer"
          value={LONG}
          trailing={<Price price="Free" gain="+3 quality" />}
          onClick={nothing}
        />
        <SheetRow icon="user-plus" label="Feature" value="Add an artist" tone="action" onClick={nothing} />
      </div>
      <SectionTitle title="Facts" />
      <FactList
        facts={[
          ['Release week', 'Week 2 of March, 2026'],
          ['Certification', 'None'],
          ['Profit', '$8,046', 'up'],
        ]}
      />
      <SectionTitle title="Settings" />
      <div class="card py-1">
        <SheetRow
          icon="mobile-screen"
          value="Vibration"
          line="A short tap when something happens"
          trailing={<Switch label="Vibration" isOn={isOn} onChange={setIsOn} />}
        />
        <SheetRow
          icon="language"
          value="Language"
          trailing={<span class="small">English</span>}
          chevron
          onClick={nothing}
        />
        <SheetRow
          icon="trash"
          value="Delete career"
          tone="danger"
          colour="var(--color-down)"
          onClick={nothing}
        />
        <SheetRow icon="lock" value="Not yet" disabled chevron onClick={nothing} />
      </div>
      <SectionTitle title="This Week's Events" aside="3 updates" />
      <SheetRow icon="chart-line" colour="#fbbf24" value="“Glass Tide” climbs to No. 7 on the Hot 100" />
      <SheetRow icon="heart" colour="#ec4899" value="8.1K new fans found you on ClipTok" />
    </>
  );
}

/**
 * The order here is the order on the screen. `as const` keeps the names as literal types instead
 * of plain strings, and each name serves as metal, award text and key, so none may occur twice.
 */
const METALS = ['Certified', 'Silver', 'Gold', 'Platinum', 'Diamond'] as const;

/**
 * The first plaque has an award text that differs from its metal. In the row after it, five metals
 * share four covers: Diamond has place 4, and 4 % 4 is 0, so it gets the first cover again. The
 * remainder stays between 0 and 3, which is why the `!` holds.
 */
const Plaques = () => (
  <>
    <SectionTitle title="Plaques" />
    <div class="flex flex-wrap items-end gap-3">
      <Plaque metal="Platinum" award="3× PLATINUM" cover={COVERS[0]!} size={96} />
      {METALS.map((metal, place) => (
        <Plaque key={metal} metal={metal} award={metal} cover={COVERS[place % 4]!} size={96} />
      ))}
    </div>
  </>
);

/**
 * The gain is painted in the colour for a rise whatever it says, so it suits gains and not losses.
 * Both values are finished text, which lets "Free" stand where a sum would.
 */
function Price({ price, gain }: { price: string; gain: string }) {
  return (
    <>
      <div>{price}</div>
      <div class="small text-up">{gain}</div>
    </>
  );
}

function Choices() {
  const [themes, setThemes] = useState(['Night drive', 'Heartbreak']);
  // Builds a new array instead of changing the old one, because setting the same array again
  // wouldn't redraw anything. From the two themes at the start, "Money" makes three, and a press
  // on "Heartbreak" then leaves "Night drive" and "Money". A theme that returns goes to the end,
  // but no chip moves, since the chips are drawn from the fixed list below.
  const toggle = (theme: string) =>
    setThemes(themes.includes(theme) ? themes.filter((other) => other !== theme) : [...themes, theme]);
  return (
    <>
      <SectionTitle title="Themes" aside={`${themes.length} of 3`} />
      <div class="side-scroll">
        {['Night drive', 'Heartbreak', 'Money', 'Hometown', 'Fame'].map((theme) => (
          <Chip key={theme} isOn={themes.includes(theme)} onClick={() => toggle(theme)}>
            {theme}
          </Chip>
        ))}
      </div>
      <SectionTitle title="People and pictures" />
      <div class="flex flex-wrap items-center gap-3">
        <Avatar name="Nova Reed" ring />
        {['Juno Vale', 'Kofi Brandt', 'Mira Solen', 'Ren Itoh', 'The Ferns', ''].map((name) => (
          <Avatar key={name} name={name} />
        ))}
        <Avatar name="Harbor Records" square size={56} />
        <Avatar name="Zola Kay" picture="gone.png" size={56} />
        <Avatar name="Ash Vale" picture={COVERS[1]} size={56} />
        <Cover src={COVERS[2]} size={92} />
        <Cover size={92} />
      </div>
      <div class="mt-6 grid gap-3">
        <MainButton icon="forward" onClick={nothing}>
          Next Week
        </MainButton>
        <MainButton disabled onClick={nothing}>
          Nothing to release
        </MainButton>
        <div class="flex gap-3">
          <PlainButton onClick={nothing}>Cancel</PlainButton>
          <PlainButton danger onClick={nothing}>
            Delete
          </PlainButton>
        </div>
      </div>
      <EmptyState icon="record-vinyl" title="Nothing out yet">
        Record a song, release it and see what the world says.
        <Pill onClick={nothing}>Go to the studio</Pill>
      </EmptyState>
    </>
  );
}

/**
 * Made once when the module loads, so both themes share one array and a redraw doesn't build it
 * again. Indexes 0, 9, 18 and so on leave no remainder and get the long title, while index 1
 * becomes "Song 2". Streams fall steadily from 9,422,000 to 4,711, like a ranking.
 */
const CATALOGUE = Array.from({ length: 2000 }, (_, index) => ({
  id: index,
  title: index % 9 ? `Song ${index + 1}` : LONG,
  streams: (2000 - index) * 4_711,
}));

/**
 * Rows are told apart by `id`, as the long title occurs many times. `SONG_ROWS` is spread before
 * `keyOf` and `row`, so what is written here would win over an entry of the same name. The test id
 * is on the page twice, once in each theme.
 */
function Catalogue() {
  return (
    <>
      <SectionTitle title="2,000 songs" />
      <div class="custom-scroll h-80" data-testid="catalogue">
        <LongList
          label="Songs"
          items={CATALOGUE}
          {...SONG_ROWS}
          keyOf={(song) => song.id}
          row={(song, index) => (
            <SongRow
              rank={index + 1}
              cover={COVERS[index % 4]}
              title={song.title}
              line={`${formatCompact(song.streams)} streams`}
              onClick={nothing}
            />
          )}
        />
      </div>
    </>
  );
}

/**
 * The theme is set on the section and not on the whole page, which is what lets dark and light
 * stand side by side. The width ends at 390 pixels, like a phone's. Its padding at the sides is
 * what the negative margin around the headers in `Gallery` takes back.
 */
function Phone({ theme, children }: { theme: 'dark' | 'light'; children: ComponentChildren }) {
  return (
    <section data-theme={theme} class="w-full max-w-[390px] bg-night px-edge pb-10">
      {children}
    </section>
  );
}

/**
 * Draws the same pieces twice, dark first. Each copy keeps its own state, so a tab, switch or chip
 * pressed in one theme leaves the other as it was, and the two can be compared in different
 * states.
 */
function Gallery() {
  return (
    <main class="flex flex-wrap justify-center">
      {(['dark', 'light'] as const).map((theme) => (
        <Phone key={theme} theme={theme}>
          <div class="-mx-edge">
            <ScreenHeader title="Setup Track" closes onBack={nothing} trailing="1 of 3" />
            <ScreenHeader
              title={LONG}
              onBack={nothing}
              trailing={<Pill trailingIcon="chevron-down">Week 96</Pill>}
              isInside
            />
          </div>
          <StepBar step={1} of={3} />
          <Songs />
          <Figures />
          <Rows />
          <Plaques />
          <Choices />
          <Catalogue />
        </Phone>
      ))}
    </main>
  );
}

// Runs as soon as the module is loaded, so importing it from elsewhere would draw the gallery into
// that page's body.
render(<Gallery />, document.body);
