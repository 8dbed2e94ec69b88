/*
 * Shows a bottom sheet that buttons outside it open, raise and close through a ref, while the page
 * writes out the position the sheet last reported. Inside are an amount field, whose value this
 * page keeps, and a scrolling list of forty rows.
 */
import type BottomSheet from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';
import { Button, Typography, View } from '@/components/MD';
import { BottomModal } from '@/components/MD/BottomModal/BottomModal';
import { Input } from '@/components/MD/Input/Input';
import { Example } from '../Example';

const rows = Array.from({ length: 40 }, (_, index) => `Giocatore ${index + 1}`);

export default function Sheets() {
  // Null until the sheet is mounted, hence the optional calls in the buttons.
  const sheet = useRef<BottomSheet>(null);
  // Must start at the same -1 as `startIndex`, which means closed. After that `onChange` sets it:
  // 0 is the 40 % point and 1 the 90 % point.
  const [index, setIndex] = useState(-1);
  const [bid, setBid] = useState(7);
  return (
    <View flex1>
      <Example title="BottomModal: closed at first, at 40 % and 90 % of its surroundings">
        <View direction="row" spacing={1}>
          <Button onClick={() => sheet.current?.snapToIndex(0)}>Apri</Button>
          <Button onClick={() => sheet.current?.expand()}>Tutto</Button>
          <Button variant="text" onClick={() => sheet.current?.close()}>
            Chiudi
          </Button>
        </View>
        <Typography>{index < 0 ? 'chiuso' : `punto ${index}`}</Typography>
      </Example>
      <BottomModal
        ref={sheet}
        startIndex={-1}
        snapPoints={['40%', '90%']}
        enablePanDownToClose
        onChange={setIndex}
      >
        <View px={2} pb={1}>
          <Input type="amount" bottomModal value={bid} onChange={setBid} min={1} preAppend="$" />
        </View>
        <View bottomModal scrollable p={2} spacing={2}>
          {rows.map((row) => (
            <Typography key={row}>{row}</Typography>
          ))}
        </View>
      </BottomModal>
    </View>
  );
}
