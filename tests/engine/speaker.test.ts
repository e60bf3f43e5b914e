/*
 * Runs the web speaker against fake browser audio and speech objects that write their calls into
 * one log, `told`. The fakes must be in place before `startSpeaker` runs, and the listeners it
 * registers are then fired by hand. From there the tests drive `audio.device` and the speaker's
 * `hide`, and compare the log in order. Time is the variable `now`, which moves only when a test
 * adds to it.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { audio, type Clip } from "../../engine";
import { startSpeaker } from "../../engine/web/speaker";

/** What the browser was told: "start 1.5" (from that second of the clip), "speak", "pause". */
let told: string[] = [];
const tell = (what: string) => () => void told.push(what);
const wired = { connect: (to: unknown) => to, disconnect() {}, gain: { value: 1 } };
let now = 10;

class FakeContext {
	state = "running";
	destination = {};
	suspend = async () => {};
	createGain = () => ({ ...wired });
	createWaveShaper = () => ({ ...wired });
	createBuffer = () => ({ duration: 4, copyToChannel() {} });
	createBufferSource = () => ({
		...wired,
		// Only the place in the clip is logged. The moment of the start is dropped, as the tests
		// don't compare it.
		start: (_at: number, from: number) => told.push(`start ${from}`),
		stop: tell("stop"),
	});
	get currentTime(): number {
		return now;
	}
}
const { device } = audio;
let speaker: ReturnType<typeof startSpeaker>;

beforeEach(() => {
	told = [];
	const speech = Object.fromEntries(["speak", "pause", "resume", "cancel"].map((name) => [name, tell(name)]));
	const voices = [{ lang: "zh-CN", localService: true }];
	const listeners: (() => void)[] = [];
	vi.stubGlobal("addEventListener", (_type: string, fn: () => void) => listeners.push(fn));
	vi.stubGlobal("navigator", {});
	vi.stubGlobal("AudioContext", FakeContext);
	vi.stubGlobal("speechSynthesis", { ...speech, getVoices: () => voices });
	vi.stubGlobal("SpeechSynthesisUtterance", class {});
	speaker = startSpeaker();
	// The fake keeps no event types, so all listeners run once here, without an event.
	for (const touch of listeners) touch();
});
afterEach(() => {
	audio.device = device;
	vi.unstubAllGlobals();
});

test("a held sound goes on where it was, a loop too, and one that was stopped doesn't", () => {
	const clip: Clip = { name: "bell", length: 4, samples: () => new Float32Array(8) };
	audio.device.start(1, clip, true, 1);
	now += 5.5;
	// The second hold and the second resumption must add nothing to the log. After 5.5 s a loop of
	// 4 s is at 5.5 - 4 = 1.5, and the 60 s spent held don't count.
	for (let i = 0; i < 2; i++) audio.device.hold(1);
	now += 60;
	for (let i = 0; i < 2; i++) audio.device.goOn(1);
	audio.device.hold(1);
	// The hold has already stopped the source, so this logs no second "stop", but it does make the
	// following `goOn` find nothing to resume.
	audio.device.stop(1);
	audio.device.goOn(1);
	expect(told).toEqual(["start 0", "stop", "start 1.5", "stop"]);
});

test("a held line stays silent when the page comes back, and doesn't silence the next one", () => {
	const clip: Clip = { name: "line", length: 4, speech: { text: "早上好", pitch: 1, rate: 1 } };
	audio.device.start(1, clip, false, 1);
	audio.device.hold(1);
	speaker.hide(true);
	speaker.hide(false);
	expect(told).toEqual(["speak", "pause"]);
	audio.device.stop(1);
	audio.device.start(2, clip, false, 1);
	// Speech is paused for the whole browser, not for one line: without "resume" before "speak",
	// the new line would wait in silence.
	expect(told.slice(2)).toEqual(["cancel", "resume", "speak"]);
});
