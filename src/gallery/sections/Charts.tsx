/*
 * Draws a polar, several bar charts and a line chart from invented figures for a season of 38
 * days. The series are computed by remainders, so they vary from day to day but stay the same on
 * each load, and they include gaps, zeros and negative values. Tooltips match values by index, so
 * each series must keep the length of its labels.
 */
import type { ReactNode } from 'react';
import { Chart } from '@/components/MD/Chart/Chart';
import { ScrollView } from '@/platform/scrollers';
import { Example } from '../Example';

const days = Array.from({ length: 38 }, (_, index) => index);
const clubs = ['ATA', 'INT', 'LEC', 'ROM', 'PIS', 'COM'];
/**
 * Day 7 reads "GEN 1 - 0 INT": 7 % 3, then 8 % 2, then the club at 7 % 6.
 */
const matches = days.map((day) => `GEN ${day % 3} - ${(day + 1) % 2} ${clubs[day % clubs.length]}`);

/**
 * Days 4, 13, 22 and 31 have no vote, and day 7 a real 0. The others lie between 4.5 and 8.5; day
 * 5 reaches 8.5, above the chart's maximum of 8.
 */
const votes = days.map((day) => (day % 9 === 4 ? null : day === 7 ? 0 : 4.5 + ((day * 7) % 9) / 2));
/**
 * The truth test passes null and 0 through unchanged. Every fifth day adds 3, so day 5 becomes
 * 11.5.
 */
const fantasyVotes = votes.map((vote, day) => (vote ? vote + (day % 5 === 0 ? 3 : 0) : vote));
const bonus = days.map((day) => [0, 3, -0.5, 0.5, 1, -1, -0.3][day % 7] ?? null);
/**
 * The first test wins: day 25 meets both conditions and gets -1.
 */
const cards = days.map((day) => (day % 11 === 3 ? -1 : day % 4 === 1 ? -0.5 : 0));
/**
 * The leading null stands for the initial quotation, making 39 entries to match the tooltip. Day
 * 20 is the first with a price, 12 + 100 % 7 = 14.
 */
const prices = [null, ...days.map((day) => (day < 20 ? null : 12 + ((day * 5) % 7)))];

/**
 * Seven names, in the same order as the meanings, data and bounds of the polar chart.
 */
const categories = ['Titolarità', 'MV', 'FMV', 'Fair Play', 'Costanza', 'Fisico', 'Frequenza Bonus'];
const meanings = [
  '% partite a voto',
  'media voto del giocatore',
  'fanta media del giocatore',
  '% partite senza cartellini',
  '% volte MV >= 6',
  '% partite senza infortunio',
  '% match in cui ha preso bonus',
];

export default function Charts() {
  return (
    <ScrollView>
      <Example title="Polar: press a slice or its name; the last value is the lowest, the third has equal bounds">
        <Chart
          type="polar"
          data={[{ data: [87, 6.21, 6.9, 81, 64, 90, 12] }]}
          min={[0, 5.6, 6.9, 50, 30, 0, 12]}
          max={[95, 6.5, 6.9, 95, 80, 90, 60]}
          categories={categories}
          tooltip={meanings}
        />
      </Example>
      <Example title='Bars "mv", a 0 on day 8'>
        <Sideways>
          <Chart data={[votes]} min={4} max={8} medium={6} colorScheme="mv" tooltip={matches} />
        </Sideways>
      </Example>
      <Example title='Bars "fmv"'>
        <Sideways>
          <Chart data={[fantasyVotes]} min={0} max={15} medium={6} colorScheme="fmv" tooltip={matches} />
        </Sideways>
      </Example>
      <Example title='Bars "bonus"'>
        <Sideways>
          <Chart data={[bonus]} min={-3} max={6} medium={0} colorScheme="bonus" tooltip={matches} />
        </Sideways>
      </Example>
      <Example title='Bars "cartellini"'>
        <Sideways>
          <Chart data={[cards]} min={-1} max={2} medium={0} colorScheme="cartellini" tooltip={matches} />
        </Sideways>
      </Example>
      <Example title="Line of a player who came in winter">
        <Sideways>
          <Chart type="line" data={[prices]} color="info" tooltip={['quotazione iniziale', ...matches]} />
        </Sideways>
      </Example>
      <Example title="Bars without data">
        <Sideways>
          <Chart data={[]} />
        </Sideways>
      </Example>
    </ScrollView>
  );
}

const Sideways = ({ children }: { children: ReactNode }) => <ScrollView horizontal>{children}</ScrollView>;
