/*
 * Puts together the design step for a product with a cover: the preview with its layer rail, the
 * artwork buttons, the layer controls and the cover layout. The rail, the workbench and the layer
 * controls all work on the same selected place in the draft, so a layer chosen in one is the one
 * edited in the others. Records get the same step with sleeve wording and the pressing choices
 * added at the end.
 */
import { state } from '../../../core/state';
import { MERCH_TYPES } from '../../../data/merch-types';
import { asNamed } from '../../../i18n/in-language';
import { Chip } from '../../../ui/chip';
import { PlainButton } from '../../../ui/plain-button';
import { SectionTitle } from '../../../ui/section-title';
import { TextField } from '../../../ui/text-field';
import { dragLayer, hasArtwork, putArtwork, upload } from './design';
import { TEMPLATES } from './design.data';
import { draft, type MerchDraft } from './draft';
import { LayerRail } from './layer-rail';
import { Layers } from './layers';
import { openMoreOptions } from './more-options';
import { OwnCovers } from './own-covers';
import { RecordDesign } from './record-design';
import { Workbench } from './stage';

/** Lets the player design a pack, with its cover and contents. */
export function PackDesign({ product }: { product: MerchDraft }) {
  // The selected place goes to the workbench as part of its handles, while dragLayer gets the
  // place that was pressed, which may be another one.
  const { type, designImg, layer } = product;
  // The type must be a key of MERCH_TYPES, as there is no fallback for an unknown one.
  const { kind, short } = MERCH_TYPES[type];
  const isRecord = kind === 'record';
  // A second finger sizes what the first one holds, whatever lies below it.
  const onPress = (event: PointerEvent, pressed: number) => event.isPrimary && dragLayer(event, pressed);
  // An uploaded picture and a cover from the player's music both go through putArtwork, so the two
  // ways of choosing artwork end in the same place. hasArtwork then tells which cover is shown as
  // used. The sticker flag of the draft opens stickers both in the rail and in the layer controls,
  // so they appear in two places at once.
  return (
    <>
      <h2 class="title">Design your {short.toLowerCase()}</h2>
      <p class="mt-1 mb-3 text-ink-2">
        {isRecord
          ? 'Build the sleeve with movable text, photos and stickers.'
          : 'Customize the artwork and product details before pricing.'}
      </p>
      <Workbench
        product={product}
        handles={{ onPress, selected: layer }}
        aside={<LayerRail product={product} />}
      />
      <div class="mt-3 grid grid-cols-2 gap-2 large-text:grid-cols-1 [&>button]:px-3">
        <PlainButton onClick={() => upload(putArtwork)}>
          {isRecord
            ? designImg
              ? 'Change sleeve art'
              : 'Upload sleeve art'
            : designImg
              ? 'Change artwork'
              : 'Upload artwork'}
        </PlainButton>
        <PlainButton onClick={openMoreOptions}>{isRecord ? 'Sleeve details' : 'Edit details'}</PlainButton>
      </div>
      <OwnCovers isUsed={(cover) => hasArtwork(product, cover)} onPick={putArtwork} />
      <Layers product={product} />
      <CoverDesign product={product} />
      {isRecord && <RecordDesign product={product} />}
    </>
  );
}

/**
 * Sets the layout, the fit of the artwork and the two printed texts. It changes the draft field by
 * field, so picking another layout here leaves the fit and the texts as they are.
 */
function CoverDesign({ product }: { product: MerchDraft }) {
  // With nothing chosen yet, the title layout and the whole image are marked. These defaults are
  // for display and do not change the draft.
  const { merchTemplate = 'title', merchArtworkFit = 'contain', merchTitle = '', merchArtist = '' } = product;
  // The product name and the player's name appear as placeholders only. An untouched field stays
  // empty in the draft, so renaming the product changes the hint but never overwrites a title that
  // was typed. If a name is empty too, the plain word is shown.
  return (
    <>
      <SectionTitle title="Cover design" />
      <p class="mb-3 text-ink-2">Start with a layout, then add your own text and details.</p>
      <div class="flex flex-wrap gap-2">
        {TEMPLATES.map(([template, label]) => (
          <Chip
            key={template}
            isOn={template === merchTemplate}
            onClick={() => draft.change({ merchTemplate: template })}
          >
            {label}
          </Chip>
        ))}
      </div>
      <p class="label mt-4 mb-2">Artwork fit</p>
      <div class="mb-4 flex flex-wrap gap-2">
        <Chip
          isOn={merchArtworkFit === 'contain'}
          onClick={() => draft.change({ merchArtworkFit: 'contain' })}
        >
          Fit whole image
        </Chip>
        <Chip isOn={merchArtworkFit === 'cover'} onClick={() => draft.change({ merchArtworkFit: 'cover' })}>
          Fill cover
        </Chip>
      </div>
      <div class="flex flex-col gap-3">
        <TextField
          id="merch-title"
          label="Title on product"
          placeholder={asNamed(product.name) || 'Product title'}
          isOneLine
          longest={null}
          value={merchTitle}
          onChange={(typed) => draft.change({ merchTitle: typed })}
        />
        <TextField
          id="merch-artist"
          label="Artist / imprint"
          placeholder={asNamed(state.name) || 'Artist'}
          isOneLine
          longest={null}
          value={merchArtist}
          onChange={(typed) => draft.change({ merchArtist: typed })}
        />
      </div>
    </>
  );
}
