/*
 * Lets the same order of teams be changed by a short list on the page and by a full one in a
 * dialog. Both write to one array of ids, so each shows the other's changes.
 */
import { useState } from 'react';
import { Button, Dialog, Typography } from '@/components/MD';
import { DraggableList } from '@/components/MD/DraggableList/DraggableList';
import { ScrollView } from '@/platform/scrollers';
import { Example } from '../Example';

const names = [
  'Gabbiani Storti',
  'Lampare FC',
  'Atletico Tortelli',
  'Scirocco 1987',
  'Polisportiva Quelli Del Sabato Pomeriggio',
];
/**
 * Names repeat after five teams, so the number is added to tell them apart: index 5 becomes
 * Gabbiani Storti 6 with id 6.
 */
const teams = Array.from({ length: 20 }, (_, index) => ({
  id: `${index + 1}`,
  name: `${names[index % names.length]} ${index + 1}`,
}));

export default function Orders() {
  const [order, setOrder] = useState(() => teams.map(({ id }) => id));
  const [open, setOpen] = useState(false);
  // Turns ids back into rows in the current order. An id without a team adds nothing. The page
  // passes on only the first five rows, so its handler appends the remaining ids again; without
  // that they would be lost.
  const rows = order.flatMap((id) => teams.filter((team) => team.id === id));

  return (
    <ScrollView>
      <Example title="Drag a name, or focus it and press an arrow key">
        <Typography testID="order">{order.join(' ')}</Typography>
        <Button onClick={() => setOpen(true)}>In a dialog, longer than the screen</Button>
        <DraggableList
          rows={rows.slice(0, 5)}
          onReorder={(ids) => setOrder([...ids, ...order.slice(ids.length)])}
        />
      </Example>
      <Dialog
        open={open}
        onClose={() => setOpen(false)}
        title="Modifica ordine"
        hideCloseButton
        actionClick={() => setOpen(false)}
      >
        <DraggableList rows={rows} onReorder={setOrder} />
      </Dialog>
    </ScrollView>
  );
}
