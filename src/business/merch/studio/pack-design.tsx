import { useState } from 'preact/hooks';
import { FRAGRANCE_BOTTLES, MERCH_TYPES } from '../../../data/merch-types';
import { Bottle } from '../../../imaging/products/pack';
import { artistOn, titleOn } from '../../../imaging/products/printed-words';
import { Chip } from '../../../ui/chip';
import { SectionTitle } from '../../../ui/section-title';
import { TextField } from '../../../ui/text-field';
import { Artwork } from './artwork';
import { dragLayer } from './design';
import { TEMPLATES } from './design.data';
import { changeDraft, type MerchDraft } from './draft';
import { Layers } from './layers';
import { DiscDesign, RecordDesign } from './media-design';
import { Workbench } from './stage';
import css from './studio.module.css';
import { TapeDesign } from './tape-design';

/** Lets the player design a pack, with its cover and contents. */
export function PackDesign({ product }: { product: MerchDraft }) {
  const [selected, select] = useState(-1);
  const { type, designImg } = product;
  const { kind, short } = MERCH_TYPES[type];
  const isRecord = kind === 'record';
  const onPress = (event: PointerEvent, layer: number) => {
    // A second finger sizes what the first one holds, whatever lies below it.
    if (!event.isPrimary) return;
    select(layer);
    dragLayer(event, layer);
  };
  return (
    <>
      <Workbench product={product} handles={{ onPress, selected }} />
      <SectionTitle title={`Design your ${short === 'CD' ? short : short.toLowerCase()}`} />
      <p class="text-ink-2">
        {isRecord
          ? 'Build the sleeve with movable text, photos and stickers.'
          : 'Customize the artwork and product details before pricing.'}
      </p>
      <Artwork>{`${designImg ? 'Change' : 'Upload'} ${isRecord ? 'sleeve art' : 'artwork'}`}</Artwork>
      <Layers product={product} selected={selected} select={select} />
      <CoverDesign product={product} />
      {isRecord && <RecordDesign product={product} />}
      {kind === 'cd' && <DiscDesign product={product} />}
      {kind === 'cassette' && <TapeDesign product={product} />}
      {kind === 'fragrance' && <BottleDesign product={product} />}
    </>
  );
}

function BottleDesign({ product }: { product: MerchDraft }) {
  const { bottleStyle = FRAGRANCE_BOTTLES[0].id } = product;
  return (
    <>
      <SectionTitle title="Bottle" />
      <div class="grid grid-cols-3 gap-2.5">
        {FRAGRANCE_BOTTLES.map(({ id, name }) => (
          <button
            key={id}
            type="button"
            aria-pressed={id === bottleStyle}
            class={`text-center ${css.type}`}
            onClick={() => changeDraft({ bottleStyle: id })}
          >
            <svg aria-hidden="true" viewBox="0 0 100 100" class="block w-full">
              <Bottle look={{ ...product, bottleStyle: id }} x={4} y={4} size={92} />
            </svg>
            <b class="block">{name}</b>
          </button>
        ))}
      </div>
    </>
  );
}

function CoverDesign({ product }: { product: MerchDraft }) {
  const { merchTemplate = 'title', merchArtworkFit = 'contain', merchTitle = '', merchArtist = '' } = product;
  return (
    <>
      <SectionTitle title="Cover design" />
      <p class="mb-3 text-ink-2">Start with a layout, then add your own text and details.</p>
      <div class="flex flex-wrap gap-2">
        {TEMPLATES.map(([template, label]) => (
          <Chip
            key={template}
            isOn={template === merchTemplate}
            onClick={() => changeDraft({ merchTemplate: template })}
          >
            {label}
          </Chip>
        ))}
      </div>
      <p class="label mt-4 mb-2">Artwork fit</p>
      <div class="mb-4 flex flex-wrap gap-2">
        <Chip
          isOn={merchArtworkFit === 'contain'}
          onClick={() => changeDraft({ merchArtworkFit: 'contain' })}
        >
          Fit whole image
        </Chip>
        <Chip isOn={merchArtworkFit === 'cover'} onClick={() => changeDraft({ merchArtworkFit: 'cover' })}>
          Fill cover
        </Chip>
      </div>
      <div class="flex flex-col gap-3">
        <TextField
          id="merch-title"
          label="Title on product"
          placeholder={titleOn({ ...product, merchTitle: '' })}
          longest={60}
          value={merchTitle}
          onChange={(typed) => changeDraft({ merchTitle: typed })}
        />
        <TextField
          id="merch-artist"
          label="Artist / imprint"
          placeholder={artistOn({ ...product, merchArtist: '' })}
          longest={60}
          value={merchArtist}
          onChange={(typed) => changeDraft({ merchArtist: typed })}
        />
      </div>
    </>
  );
}
