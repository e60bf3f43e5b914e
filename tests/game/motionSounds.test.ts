import { beforeEach, expect, it, vi } from "vitest";
import { Skeleton, type SkeletonData } from "../../engine";
import { GameApp } from "../../game/scripts";
import { MotionSounds } from "../../game/scripts/frames/shared/MotionSounds";
import { freshScene, Plain, put, seconds } from "../engine/stage";

freshScene();

const eats = { length: 2, sound: { name: "eat", time: 0.1 } };
const eater: SkeletonData = {
	name: "eater",
	bones: [{ name: "root" }],
	slots: [],
	motions: { idle: eats, eats, sits: { length: 1 } },
};

let heard: string[];
let sounds: MotionSounds;
let figure: Skeleton;
beforeEach(() => {
	heard = [];
	vi.spyOn(GameApp.audioManager, "playEffect").mockImplementation((name, volume = 1) => {
		heard.push(`${name}${volume < 0.5 ? " quietly" : ""}`);
	});
	sounds = new MotionSounds(put("level").add(Plain));
	figure = put("figure").add(Skeleton);
	figure.data = eater;
});

const begin = (motion: string) => {
	figure.play(motion);
	sounds.begin(figure, motion);
};

it.each([
	["a motion brings its sound", () => begin("eats"), ["eat quietly"]],
	["what somebody does all the time is silent", () => begin("idle"), []],
	["a motion that is cut at once isn't heard", () => [begin("eats"), begin("sits")], []],
	["several at once are heard as one", () => [begin("eats"), sounds.play("hit", 0.2)], ["eat quietly"]],
	["an effect of the scene takes its place", () => [begin("eats"), sounds.giveWay()], []],
])("%s", (_, happens, expected) => {
	happens();
	seconds(1);
	expect(heard).toEqual(expected);
});
