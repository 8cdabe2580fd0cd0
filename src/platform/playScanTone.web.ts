/** Says that a code was read. */
export async function playScanTone() {
  // Each call opens its own audio context, so it has to be closed when the tone ends.
  const sound = new AudioContext()
  const tone = new OscillatorNode(sound, { frequency: 1320 })
  const volume = new GainNode(sound)
  const end = sound.currentTime + 0.15
  // Fades to silence exactly when the tone stops.
  volume.gain.setValueAtTime(0.25, sound.currentTime).linearRampToValueAtTime(0, end)
  tone.connect(volume).connect(sound.destination)
  tone.onended = () => void sound.close()
  tone.start()
  tone.stop(end)
}
