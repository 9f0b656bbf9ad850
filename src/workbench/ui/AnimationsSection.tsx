/*
 * Plays nine bundled animations side by side under a single button. One flag is handed to every
 * player, so they all start and reset together. The sources are grouped into three arrays by the
 * size they are drawn at: 36 by 36, 64 by 144 and 144 by 144. Within an array each player is keyed
 * by the `nm` field of its JSON, so two sources in the same array need different names there.
 */
import { useState } from 'react';
import { Box } from '@/kit/ui';
import { AnimationPlayer } from '@/ui/animation';
import { Button } from '@/ui/button';
import fireworks from '../../../assets/animations/fireworks.json';
import launch from '../../../assets/animations/launch.json';
import giftWaiting from '../../../assets/animations/prezent-animacja.json';
import giftOpening from '../../../assets/animations/prezent-pudelko-5s.json';
import cardGames from '../../../assets/animations/tab-card-games.json';
import live from '../../../assets/animations/tab-live.json';
import myBets from '../../../assets/animations/tab-my-bets.json';
import popular from '../../../assets/animations/tab-popular.json';
import sports from '../../../assets/animations/tab-sports.json';
import { Sample, Section } from '../Section';

export function AnimationsSection() {
  // False at first, so the players wait for a press. The button's title names what the next press
  // does: "Play" while this is false, "Reset" while it is true.
  const [isPlaying, setPlaying] = useState(false);
  return (
    <Section title="Animations">
      <Sample label="The five tabs, the launch, the fireworks and the gifts">
        <Button title={isPlaying ? 'Reset' : 'Play'} onPress={() => setPlaying(!isPlaying)} />
        <Box className="flex-row items-center justify-between bg-black p-2">
          {[sports, live, popular, myBets, cardGames].map((source) => (
            <AnimationPlayer key={source.nm} {...{ source, isPlaying }} width={36} height={36} />
          ))}
          {[launch, fireworks].map((source) => (
            <AnimationPlayer key={source.nm} {...{ source, isPlaying }} width={64} height={144} />
          ))}
        </Box>
        <Box className="flex-row bg-black">
          {[giftWaiting, giftOpening].map((source) => (
            <AnimationPlayer key={source.nm} {...{ source, isPlaying }} width={144} height={144} />
          ))}
        </Box>
      </Sample>
    </Section>
  );
}
