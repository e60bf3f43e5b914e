/*
 * Checks the sounds: when they end, who owns them, what holding and pausing do to them, and how
 * music differs from effects. In most tests a recorder takes the device's place and writes down
 * each command, so the order of the list matters as much as its content. Ends are counted in
 * engine time, without real playback, and a clip of half a second lasts 30 frames.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { type AudioDevice, AudioSource, audio, type Clip, engine } from "../../engine";
import { frames, freshScene, Plain, put, seconds } from "./stage";

freshScene();

const clip: Clip = { name: "line", length: 0.5 };

/** What the device was told: "start line 1" (with its volume), "stop". */
let told: string[] = [];
/**
 * Kept so that each test can give it back: audio is one shared object, and a recorder left in it
 * would go on listening.
 */
const { device } = audio;
beforeEach(() => {
	told = [];
	const recorder: AudioDevice = {
		start: (_, { name }, loop, volume) => told.push(`start ${name}${loop ? " loop" : ""} ${volume}`),
		stop: () => told.push("stop"),
		setVolume: (_, volume) => told.push(`volume ${volume}`),
		hold: () => told.push("hold"),
		goOn: () => told.push("go on"),
	};
	audio.device = recorder;
});
afterEach(() => {
	audio.device = device;
});

test("two clips asked for in one step both end on time with a silent device; a stopped one and a loop never do", () => {
	audio.device = device;
	const ended: string[] = [];
	const ids = ["a", "b", "stopped", "loop"].map((name) => {
		const id = audio.play(clip, { loop: name === "loop" });
		audio.onEnd(id, () => ended.push(name));
		return id;
	});
	audio.stop(ids[2]);
	// One frame short of the clip's end, so nothing may have ended yet.
	frames(29);
	expect(ended).toEqual([]);
	frames(1);
	expect(ended).toEqual(["a", "b"]);
	seconds(2);
	expect(ended).toEqual(["a", "b"]);
	expect(new Set(ids).size).toBe(4);
	// Valid ids are above 0, which keeps them apart from the -1 for a sound that didn't start.
	expect(Math.min(...ids)).toBeGreaterThan(0);
});

test("what follows a sound waits as long as the scene stands still", () => {
	const ended = vi.fn();
	audio.onEnd(audio.play(clip), ended);
	engine.pause("scene");
	seconds(clip.length + 1);
	expect(ended).not.toHaveBeenCalled();
	engine.resume("scene");
	// The clip's time ran out during the pause, so one frame is enough to deliver the notice, and
	// it comes just once.
	frames(1);
	expect(ended).toHaveBeenCalledOnce();
});

test("a held part of the scene is silent, and its sounds end later; what begins elsewhere is heard meanwhile", () => {
	const [level, popup] = [put("level").add(Plain), put("popup").add(Plain)];
	const heard: string[] = [];
	const play = (name: string, owner?: Plain, length = 0.5) => {
		const id = audio.play({ name, length }, { owner });
		audio.onEnd(id, () => heard.push(name));
	};
	audio.playMusic(clip);
	play("line", level);
	play("noise");
	play("press", popup, 0.1);
	// A tenth of a second: the press ends, while line and noise have 0.4 left.
	frames(6);
	told = [];
	engine.hold(level.node);
	// Line and noise are held, the latter although it has no owner. The music goes on.
	expect(told).toEqual(["hold", "hold"]);
	// Starts while its owner is held, so the device is told to start it and to hold it at once.
	// The click has no owner and begins during the hold, so it plays to its end.
	play("late", level);
	play("click");
	seconds(3);
	expect([heard, told.slice(2)]).toEqual([
		["press", "click"],
		["start late 1", "hold", "start click 1"],
	]);
	told = [];
	engine.release();
	expect(told).toEqual(["go on", "go on", "go on"]);
	// Still short of the 0.4 that line and noise have left. The next 0.2 take them past it, and
	// late past its full 0.5.
	seconds(0.35);
	expect(heard).toHaveLength(2);
	seconds(0.2);
	expect(heard.slice(2)).toEqual(["line", "noise", "late"]);
});

test("a clip that is not there gives -1, and ids that name nothing can be stopped", () => {
	expect(audio.play(undefined)).toBe(-1);
	for (const id of [-1, 0, 99999]) audio.stop(id);
	expect(told).toEqual([]);
});

test("music has a volume of its own, is one track, and outlives the effects", () => {
	const heard: string[] = [];
	audio.playMusic(clip, { volume: 0.8 });
	audio.playMusic({ ...clip, name: "song" });
	audio.musicVolume = 0.3;
	audio.onEnd(audio.play(clip), () => heard.push("effect"));
	audio.stopEffects();
	audio.stopMusic();
	seconds(1);
	// The second track stops the first and starts at 1, not at the 0.8 given before. The volume
	// written later goes to the music alone, and the effect still starts at 1.
	expect(told).toEqual([
		"start line loop 0.8",
		"stop",
		"start song loop 1",
		"volume 0.3",
		"start line 1",
		"stop",
		"stop",
	]);
	// A sound that is stopped doesn't report an end.
	expect(heard).toEqual([]);
});

test("the music steps back while something is to be listened to, whether that ends or is stopped", () => {
	const song = { ...clip, name: "song", alone: true };
	audio.playMusic(clip, { volume: 0.8 });
	audio.play(song);
	seconds(1);
	const second = audio.play(song);
	// Set while the song is playing, so the device hears only 0.15 of it; the full value follows
	// when the song is stopped. In the same way 0.8 became 0.12 before.
	audio.musicVolume = 1;
	audio.stop(second);
	expect(audio.musicVolume).toBe(1);
	// Starts of the song are left out, and long fractions are cut to two places, since the product
	// may not be exact.
	expect(
		told.filter((line) => !line.startsWith("start song")).map((line) => line.replace(/(\.\d\d)\d+$/, "$1")),
	).toEqual([
		"start line loop 0.8",
		"volume 0.12",
		"volume 0.8",
		"volume 0.12",
		"volume 0.15",
		"volume 1",
		"stop",
	]);
	audio.stopMusic();
});

test.each<[string, (owner: Plain) => void]>([
	["hidden", (owner) => (owner.node.active = false)],
	["switched off", (owner) => (owner.enabled = false)],
	["destroyed", (owner) => owner.node.destroy()],
])("a sound stops when its owner is %s, and none starts after that", (_, leave) => {
	const owner = put("node").add(Plain);
	audio.play(clip, { owner });
	leave(owner);
	expect(told).toEqual(["start line 1", "stop"]);
	// The owner can no longer sound, so play refuses with -1 and the device hears nothing of it.
	expect(audio.play(clip, { owner })).toBe(-1);
});

test("an audio source plays from the start when told so, begins anew, and falls silent with its node", () => {
	const node = put("node");
	// Switched off first, so that the settings are in place before the source comes alive and
	// playOnLoad is looked at.
	node.active = false;
	const source = node.add(AudioSource);
	Object.assign(source, { clip, loop: true, volume: 0.5, playOnLoad: true });
	node.active = true;
	// Already playing since the node was shown, so this ends the running sound and begins another.
	source.play();
	node.active = false;
	expect(told).toEqual(["start line loop 0.5", "stop", "start line loop 0.5", "stop"]);
});
