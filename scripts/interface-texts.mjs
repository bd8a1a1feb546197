import { readdirSync, readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { parseSync, Visitor } from 'vite';

const GAME = resolve(import.meta.dirname, '../src');

/**
 * What people, papers and songs say in the game, and names. It stays English in every language, like the posts of
 * friends all over the world.
 */
const SAID_BY_THE_WORLD = [
  /^apps\/(album-report\/press|forbs\/news|magazine\/publish-issue|news\/(desk|article\b(?!-view))|ratecritic\/magazines)/,
  /^apps\/chirp\/(voices|comments|groups\/communities)/,
  /^apps\/(imusic|zezeziz)\/reviews\/(listeners|editorials|reviews\b|review-work)/,
  /^apps\/instapic\/feed\/others/,
  /^business\/(exchange\/stocks|labels\/mates\/(scouting\.data|titles)|management\/roster\.data|own-label\/titles)/,
  /^career\/awards\/night\/press/,
  /^common\/(banned-words|outlets|posts)/,
  /^core\/(calendar|record\/|saving\/|slots\/|images\/|letter-picture)/,
  /^data\/(artist-(?!packs\.ts)|bands|collab-roster|genres|labels|names|native|picture|radio|scouts|soundify|titles)/,
  /^life\/death\/mourners/,
  /^imaging\/(cards|magazine\/layouts|products\/graphics)/,
  /^life\/(cinema\/(casting|record|reviews)|luxury\/catalogue)/,
  /^live\/(festivals\/(catalogue|night\/talk|desk\/[\w-]*article)|tours\/venues\/(cities|famous))/,
  /^music\/(album-creator\/(genres|label-album\/titles)|promotion\/announcement\/posts|studio\/(lyrics\/lines|pickers\/themes|rosters|samples\/sample-news|trends\/trends\.data))/,
  /^(platform\/(?!hidden-drawings|music-catalogue\/(?!faults))|testing\/)|^wiring\/(?!settings)/,
  /^shell\/(features|guards\/survive|look\/fonts)/,
  /^sim\/week\/phases/,
  /^tools\/member\/identity\/(actors|rebrand\b(?!-))/,
  /^ui\/gallery/,
  /^world\/(?!billboard|charts\/regional|home-country|industry\/(?!official-sp)|artists\/collab)/,
  /\/(icons|land)\.data|^i18n\/(dates|figures)/,
];

/** Attributes whose texts nobody reads. */
const UNSEEN =
  /^(class|className|id|key|icon|style|href|src|type|role|for|look|mode|inputMode|autocomplete|enterkeyhint|d|viewBox|fill|stroke.*|font.*|transform|colou?r|size|tone|kind|dir|rel|target|data-.*|aria-(hidden|live|current|pressed|checked|haspopup|controls))$/;

/** Texts that are put together while the game runs, or that stand in the gaps of others. No search finds them whole. */
const SMALL_TEXTS = readFileSync(resolve(import.meta.dirname, 'small-texts.txt'), 'utf8')
  .trim()
  .split('\n');

const folded = (text) => text.replace(/\s+/g, ' ').trim();

/** Mails have empty lines in them, and each of their lines is translated by itself. */
const linesOf = (text) => (text.includes('\n\n') ? text.split(/\n+/) : [text]);

/** "{artist} [was|were] here" is drawn as "{1} was here" or "{1} were here". */
function asFilledIn(text) {
  let gaps = 0;
  const numbered = text.replace(/\{[a-z]+\}/g, () => `{${++gaps}}`);
  const inForm = (form) => numbered.replace(/\[([a-z]+)\|([a-z]+)\]/gi, form);
  return gaps > 0 ? [...new Set([inForm('$1'), inForm('$2')])] : [text];
}

const GAP = '\0';

/** Every text that the pieces can make. A piece is a text, a choice or a gap. */
const everyTextOf = (pieces) =>
  pieces.reduce(
    (texts, piece) => [piece ?? GAP].flat().flatMap((end) => texts.map((text) => text + end)),
    [''],
  );

/** The same with the gaps as {1}, {2} … */
const withGaps = (pieces) =>
  everyTextOf(pieces)
    .flatMap(linesOf)
    .map((text) => {
      let gaps = 0;
      return text.replaceAll(GAP, () => `{${++gaps}}`);
    });

const isText = ({ type }) => type === 'Literal' || type === 'TemplateLiteral';
const textsOf = (node) => (node.type === 'Literal' ? [String(node.value)] : everyTextOf(piecesOf(node)));

/** What is translated by itself: a longer sentence, or a fact such as " · 20 energy". */
const STANDS_ALONE = /^\p{Lu}\S* \S|^ ?[·•|—] /u;

/** "week" and "weeks", or two ends of a text of which one is shown. */
function eitherOf({ type, consequent, alternate }) {
  const ends = [consequent, alternate];
  if (type !== 'ConditionalExpression' || !ends.every(isText)) return null;
  const texts = ends.flatMap(textsOf);
  const areWords = ends.every(({ type }) => type === 'Literal');
  return areWords || !texts.some((text) => STANDS_ALONE.test(text)) ? texts : null;
}

/** An end that is only sometimes there. */
function addedBy({ operator, right }) {
  const texts = operator === '&&' && isText(right) ? textsOf(right) : [];
  return texts.length > 0 && !texts.some((text) => STANDS_ALONE.test(text)) ? texts : null;
}

/** Names and longer texts stay gaps. Small words and the ends of words can't be translated by themselves. */
const piecesOf = ({ quasis, expressions }) =>
  quasis.flatMap(({ value }, place) => {
    const [expression] = expressions.slice(place, place + 1);
    if (!expression) return [value.cooked];
    const either = eitherOf(expression);
    const isWord = /\p{L}$/u.test(value.cooked) || either?.every((one) => /^\p{Ll}+$/u.test(one));
    return [value.cooked, isWord ? either : null];
  });

const SIGNS = { amp: '&', nbsp: ' ', lt: '<', gt: '>', quot: '"' };
/** The page leaves out the ends of lines beside tags and gaps. */
const asShown = ({ value }) =>
  value.replace(/^\s*\n\s*|\s*\n\s*$/g, '').replace(/&(\w+);/g, (whole, name) => SIGNS[name] ?? whole);

/** Whether what stands between two tags is an element, and no text. */
const isElement = (node) =>
  node.type.startsWith('JSX') ||
  (node.operator === '&&' && !addedBy(node)) ||
  node.callee?.property?.name === 'map' ||
  (node.type === 'ConditionalExpression' && (isElement(node.consequent) || isElement(node.alternate)));

/** Classes, styles and names of files. */
const FOR_THE_BROWSER =
  /[="[]|[a-z]\(|\.(jpg|png)\b|(^| )(-?[a-z]+-[\d[]|(bg|border|font|hub|object|text)-)|^italic /;

/** Whether a text in the code is meant for people: several words, or one with a capital. */
const isForPeople = (text) =>
  /^([\p{L}\d“"'{+−–$€#…(•·@✓✗]|-[\d{$])/u.test(text) &&
  (/ [(+#]?[\p{L}{]|^@ \[/u.test(text) ||
    /^\p{Lu}[\p{L}’'&-]{2,}(\.\.\.|[.!?…:])?( \p{Extended_Pictographic}.*)?$/u.test(text)) &&
  !(/^\p{Ll}/u.test(text) && FOR_THE_BROWSER.test(text)) &&
  !/\dpx\b|\b(px|rem|rgb|var|cubic-bezier|sans-serif|serif|monospace|cursive|fantasy)\b|^[A-Z]\d|=>|([{;]|[^\d]\})$|^[MLQZ]([\d .-]|\{1\} \{2\})/u.test(
    text,
  );

/** Values of pictures and styles that stand where texts could. */
const DRAWN =
  /^(fa[rsb]? fa-|x(Min|Mid|Max)Y|calc\(|url\(|min\(|assets\/|[a-z]+[A-Z]\w*$|[a-z]+(-[a-z]+)*-\{1\}$)/;

/** Calls whose words are for the code, or are said by the world. */
const SAID_ELSEWHERE =
  /^(closest|normalize|once|split|startsWith|steps|addPostToFeed|announce|postOfOthers|printStory)$/;

/** What the game posts for the player. */
const isByPlayer = ([author]) => author?.object?.name === 'state' && author.property.name === 'name';

/** Properties that name a state or a kind, as `UNSEEN` does for attributes. */
const OF_THE_CODE = /^(genres|id|key|leadsTo|paintOrder|phase|shows|terms|type)$/;

/** Properties and attributes in which a word may begin with a small letter. */
const READ = /^(caption|label|line|note|unit)$/;

const holdsWords = (text) => /\p{L}{2}/u.test(text.replace(/\{\d+\}/g, '')) && !DRAWN.test(text);

/** All texts of the interface in a file. */
export function textsIn(path, code) {
  const found = new Set();
  // This table is read with the names of its gaps.
  const isTable = path === 'i18n/english.data.ts';
  const note = (text) => {
    const whole = folded(text);
    if (holdsWords(whole)) found.add(whole);
  };
  /** What is surely said may have a single letter: "w/ {1}". */
  const noteSaid = (text) => {
    if (/\p{L}/u.test(text)) found.add(folded(text));
  };
  /** Code whose texts nobody reads. */
  const unseen = [];
  /** Sentences are noted by their tag, and only what stands in their gaps is left to guess. */
  const sentences = new Set();
  const guessed = new Set();
  /** Texts that stand between the tags of a screen, so they are seen for sure. */
  const seen = new Set();
  const hide = (node) => node && unseen.push(node);
  /** Words such as "on its way" that the code compares or uses as keys. They begin with a small letter. */
  const codes = new Set();
  const beginsSmall = (node) => node && /^\[?['`]\p{Ll}/u.test(code.slice(node.start, node.end));
  const isCode = (node) => {
    if (!beginsSmall(node)) return;
    hide(node);
    codes.add(node.value);
  };
  const isUnseen = ({ start }) =>
    sentences.has(start) || unseen.some((node) => node.start <= start && start < node.end);
  const guess = (node, ...texts) => {
    for (const text of texts) {
      if (isUnseen(node)) continue;
      // "🌿 Natural" is translated without its picture, and so is "🚨 RAID 🚨".
      const words = folded(text).replace(/^(\p{Extended_Pictographic}\uFE0F?) (.+?)( \1)?$/u, '$2');
      if (seen.has(node.start)) note(text);
      else if (isForPeople(words)) guessed.add(words);
    }
  };
  /** Text and figures that stand beside each other are drawn as one text. */
  const children = ({ children: list }) => {
    let runs = [[]];
    const end = () => {
      for (const run of runs) if (run.some((piece) => typeof piece !== 'string')) withGaps(run).forEach(note);
    };
    const add = (piece) => {
      for (const run of runs) run.push(piece);
    };
    for (const child of list) {
      const { type, expression } = child;
      if (type === 'JSXText') {
        add(asShown(child));
        note(asShown(child));
      } else if (type !== 'JSXExpressionContainer' || isElement(expression)) {
        end();
        runs = [[]];
      } else if (addedBy(expression)) {
        // If it is missing, what stands before it and after it is drawn apart.
        end();
        add(addedBy(expression));
        runs.push([]);
      } else add(expression.type === 'Literal' ? String(expression.value) : eitherOf(expression));
      if (child.type === 'JSXExpressionContainer') see(child.expression);
    }
    end();
  };
  const see = (node) => {
    if (!node) return;
    if (node.type === 'Literal' || node.type === 'TemplateLiteral') seen.add(node.start);
    if (node.type === 'ConditionalExpression')
      for (const side of [node.consequent, node.alternate]) see(side);
    if (node.type === 'LogicalExpression') for (const side of [node.left, node.right]) see(side);
  };
  /** A line of the weekly review is a list of texts and names. */
  const line = ({ key, value }) => {
    if (key.name === 'parts' && value.type === 'ArrayExpression') value.elements.forEach(see);
  };
  /** "1 song" and "12 songs". */
  const count = (noun, many = `${noun}s`) => {
    note(`1 ${noun}`);
    note(`{1} ${many}`);
  };
  new Visitor({
    Property(node) {
      const { key, value } = node;
      isCode(key);
      const words = [value, value.consequent, value.alternate].filter(beginsSmall);
      if (READ.test(key.name)) words.forEach(see);
      if (OF_THE_CODE.test(key.name)) words.forEach(isCode);
      line(node);
    },
    TSLiteralType: ({ literal }) => isCode(literal),
    BinaryExpression: ({ left, right }) => [left, right].forEach(isCode),
    SwitchCase: ({ test }) => isCode(test),
    // What an element is found by, not what it says.
    ArrayExpression: ({ elements: [first, second] }) => second?.type === 'JSXElement' && isCode(first),
    CallExpression({ callee, arguments: given }) {
      const [, noun, many] = given;
      const name = callee.name ?? callee.property?.name;
      if (callee.object?.name === 'console' || (SAID_ELSEWHERE.test(name) && !isByPlayer(given)))
        [callee.object, ...given].forEach(hide);
      if (['inSense', 'counted', 'optionsOf'].includes(name)) [noun, many].forEach(hide);
      if (callee.name === 'inSense' && typeof given[0]?.value === 'string')
        note(`${given[0].value} (${noun.value})`);
      if (callee.name === 'counted' && typeof noun?.value === 'string') count(noun.value, many?.value);
      // The unit of the figure in an app's row.
      if (callee.name === 'figureOf') see(noun);
    },
    // Faults are logged, and players read something else.
    NewExpression({ callee, arguments: given }) {
      if (callee.name === 'Error') given.forEach(hide);
    },
    ImportDeclaration: (node) => hide(node.source),
    ExportNamedDeclaration: (node) => hide(node.source),
    JSXAttribute(node) {
      const name = node.name.name?.name ?? node.name.name;
      const value = node.value?.expression ?? node.value;
      if (UNSEEN.test(name)) hide(value);
      else if (value?.type === 'TemplateLiteral' || READ.test(name) || /[\p{Lu} ]/u.test(value?.value ?? ''))
        see(value);
    },
    JSXElement: children,
    JSXFragment: children,
    TaggedTemplateExpression(node) {
      sentences.add(node.quasi.start);
      if (['sentence', 'drawn'].includes(node.tag.name)) withGaps(piecesOf(node.quasi)).forEach(noteSaid);
      else if (node.tag.name === 'names') hide(node.quasi);
      else if (node.tag.name === 'lines')
        node.quasi.quasis[0].value.cooked.trim().split('\n').flatMap(asFilledIn).forEach(note);
    },
    TemplateLiteral: (node) => guess(node, ...withGaps(piecesOf(node))),
    Literal(node) {
      if (typeof node.value === 'string')
        guess(node, ...(isTable ? [node.value] : linesOf(node.value).flatMap(asFilledIn)));
    },
  }).visit(parseSync(path, code).program);
  for (const text of guessed) if (!codes.has(text)) note(text);
  return found;
}

/** The cities of tours and festivals are translated. Their venues keep their names. */
const CITIES = {
  'live/tours/venues/cities.data.ts': /^ {2}\['([^']+)', '[A-Z]{2}'/gm,
  'live/festivals/catalogue.data.ts': /^ {4}city: '([^']+)'/gm,
};

/** Where the world speaks, only notices and refusals are the game's own. */
function noticesIn(code) {
  const notices = [];
  const note = ({ callee, start, end }) => {
    if (['showToast', 'Refusal'].includes(callee.name)) notices.push(code.slice(start, end));
  };
  new Visitor({ CallExpression: note, NewExpression: note }).visit(parseSync('code.tsx', code).program);
  return notices.join(';\n');
}

/** Every file of the game, with the code in which the game speaks itself. */
const files = () =>
  readdirSync(GAME, { recursive: true })
    .map((path) => path.replaceAll('\\', '/'))
    .filter((path) => /\.tsx?$/.test(path) && !/\.(test|looks|choices|d)\./.test(path))
    .sort()
    .map((path) => {
      const code = readFileSync(resolve(GAME, path), 'utf8');
      return [path, SAID_BY_THE_WORLD.some((files) => files.test(path)) ? noticesIn(code) : code];
    });

/** All texts of the interface, by the file that says them first. */
export function interfaceTexts() {
  const texts = new Map(SMALL_TEXTS.map((text) => [text, 'i18n/translate.ts']));
  for (const [path, row] of Object.entries(CITIES))
    for (const [, city] of readFileSync(resolve(GAME, path), 'utf8').matchAll(row)) texts.set(city, path);
  for (const [path, code] of files()) {
    for (const text of textsIn(path, code)) {
      if (!texts.has(text)) texts.set(text, path);
    }
  }
  return texts;
}

/** Sentences about a song or another work. `gaps` is the code that fills each of their gaps. */
export function sentencesWithTitles() {
  const found = new Map();
  for (const [path, code] of files()) {
    new Visitor({
      TemplateLiteral(node) {
        const pieces = piecesOf(node);
        const gaps = node.expressions
          .filter((_, place) => pieces[2 * place + 1] === null)
          .map(({ start, end }) => code.slice(start, end));
        if (!gaps.some((gap) => /title$/i.test(gap))) return;
        for (const text of withGaps(pieces).map(folded)) found.set(text, { text, gaps });
      },
    }).visit(parseSync(path, code).program);
  }
  return [...found.values()];
}
