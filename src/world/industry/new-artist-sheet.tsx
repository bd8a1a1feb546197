/*
 * Asks for the name and starting buzz of a new artist, creates them, and goes straight on to their
 * edit sheet.
 */
import { useState } from 'preact/hooks';
import { open } from '../../core/page';
import { MainButton } from '../../ui/main-button';
import { addNewNPCArtist } from './edit-artist';
import { Field, FigureField } from './field';

export function NewArtistSheet() {
  const [name, setName] = useState('');
  const [buzz, setBuzz] = useState('');
  // The artist is created first, as the sheet needs the id. A refused name throws before anything
  // opens.
  const create = () => open('editNpcArtist', { id: String(addNewNPCArtist(name, buzz).id) });
  return (
    <>
      <Field label="Artist Name" value={name} onInput={setName} />
      <FigureField label="Starting Buzz" placeholder="1000" value={buzz} onInput={setBuzz} />
      <div class="mt-3">
        <MainButton onClick={create}>Inject into World</MainButton>
      </div>
    </>
  );
}
