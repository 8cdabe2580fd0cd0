import { createAudioPlayer, type AudioPlayer } from 'expo-audio'

let player: AudioPlayer | undefined

/** Says that a code was read. */
export async function playScanTone() {
  if (player) await player.seekTo(0)
  player ??= createAudioPlayer(require('../../assets/scan-tone.wav'))
  player.play()
}
