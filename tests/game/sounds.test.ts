import { afterEach, beforeEach, describe, expect, it } from "vitest";
import { type AudioDevice, audio, type Clip, clock } from "../../engine";
import { SoundManager } from "../../game/scripts/managers/SoundManager";
import { frames, freshScene, Plain, put, seconds } from "../engine/stage";

freshScene();

const clips: Record<string, Clip> = Object.fromEntries(
	["line", "other", "bgm", "song"].map((name) => [name, { name, length: 1 }]),
);

let player: { configVo: { music: boolean; effect: boolean }; onMusicSwitched: () => void };
let sound: SoundManager;
let owner: Plain;
let heard: string[];
const hear = (what: string) => () => void heard.push(what);

const { device } = audio;
beforeEach(() => {
	player = { configVo: { music: true, effect: true }, onMusicSwitched: () => {} };
	sound = new SoundManager({ loadSound: (name, done) => clock.answer(() => done(clips[name])) }, player);
	owner = put("level").add(Plain);
	heard = [];
	const recorder: AudioDevice = {
		start: (_, { name }, _loop, volume) => heard.push(`${name} ${volume}`),
		stop() {},
		setVolume() {},
		hold() {},
		goOn() {},
	};
	audio.device = recorder;
});
afterEach(() => {
	audio.device = device;
});

describe("a line", () => {
	it.each([
		["after its length", "line", true, 1],
		["after 2 s with effects off", "line", false, 2],
		["after 2 s when there is no such clip", "missing", true, 2],
	])("ends %s, and the owner's other timers run on", (_when, name, effect, length) => {
		player.configVo.effect = effect;
		owner.after(1.5, hear("result"));
		sound.speak(name, hear("end"), owner);
		seconds(length - 0.1);
		expect(heard).not.toContain("end");
		seconds(0.2);
		expect(heard).toContain("end");
		seconds(1);
		expect(heard).toContain("result");
	});

	it("stops the one that has started, which then never ends", () => {
		sound.speak("line", hear("first"), owner);
		seconds(0.5);
		sound.speak("other", hear("second"), owner);
		seconds(3);
		expect(heard).toEqual(["line 1", "other 1", "second"]);
	});

	it("asked for in the same step as another sounds beside it, and both end", () => {
		sound.speak("line", hear("first"), owner);
		sound.speak("other", hear("second"), owner);
		seconds(3);
		expect(heard).toEqual(["line 1", "other 1", "first", "second"]);
	});

	it.each([true, false])(
		"of a level that has gone says nothing and reports nothing (effects %s)",
		(effect) => {
			player.configVo.effect = effect;
			sound.speak("line", hear("end"), owner);
			owner.node.destroy();
			sound.speak("line", hear("end"), owner);
			seconds(3);
			expect(heard).toEqual([]);
		},
	);
});

describe("an effect", () => {
	it("in the single slot waits for itself, not for others, and comes again after everything was stopped", () => {
		for (const name of ["line", "line", "other"]) sound.playEffect6(name);
		seconds(0.5);
		expect(heard).toEqual(["line 1", "other 1"]);
		sound.stopAllEffect();
		sound.playEffect6("other");
		seconds(0.5);
		expect(heard).toHaveLength(3);
	});

	it("plays so many times in a row", () => {
		sound.playEffectTimes("line", 3);
		sound.playEffectTimes("other", 0);
		frames(2);
		expect(heard).toHaveLength(1);
		seconds(5);
		expect(heard).toEqual(["line 1", "line 1", "line 1"]);
	});
});

describe("music", () => {
	it("plays on when it is asked for again, and comes back quietly from the background", () => {
		sound.playMusic("song");
		sound.playMusic("song");
		frames(2);
		sound.onHideApp();
		sound.onShowApp();
		frames(2);
		expect(heard).toEqual(["song 1", "song 0.65"]);
	});

	it("follows the switch, also while a track is on its way", () => {
		sound.playMusic("song");
		player.configVo.music = false;
		player.onMusicSwitched();
		sound.playMusic("song");
		frames(2);
		expect(heard).toEqual([]);
		player.configVo.music = true;
		player.onMusicSwitched();
		frames(2);
		expect(heard).toEqual(["bgm 1"]);
	});
});
