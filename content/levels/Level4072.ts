/*
 * Furnishes a living room at night in which paper eyes are stuck on the furniture to frighten a
 * thief. Ten pairs of eyes are laid out as tokens, and ten items carry a hint, one for each pair;
 * the sofa is an item as well, but has none. Most pieces get their second look from stares, which
 * lays the same eyes over the first one. The uncle, his quilt and the door are built differently:
 * the uncle changes his face, the quilt has a monster waiting in its place, and the door goes
 * through several states.
 */
import type { Picture } from "../../engine";
import { Level4072 } from "../../game/subLevelCode4/Level4072";
import { combined } from "../kit/combined";
import { cheer, cry, doll, pictureOf, posing, shake, sleep, still } from "../kit/figures";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { livingRoom } from "../kit/places";
import { box, cutTo, disc, hang, line, oval, picture, shape, stand } from "../kit/shapes";
import {
	cupboard,
	door,
	lamp,
	plant,
	sofa,
	television,
	wallClock,
	wardrobe,
	windowFrame,
} from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { improves } from "../scene/spotScene";
import { tokens } from "../scene/stage";
import { higher, nearer } from "../scene/tall";
import { thing } from "../scene/thing";

/**
 * The same picture of the eyes serves as token, as part of the furniture and as part of the
 * monster, so a change to it shows everywhere at once.
 */
export default level(Level4072, () => {
	// The pupils are moved 6 towards each other, to 32 and 64, and 5 down, which makes the eyes
	// squint. Each eye has a radius of 25, so the right one overlaps the left by 6, and both fit
	// into the width of 96.
	const eyes = picture("paper eyes", 96, 56, () =>
		[26, 70]
			.map(
				(x, i) =>
					disc(x, 28, 25, "#3a3340") + disc(x, 28, 22, "#ffffff") + disc(x + (i ? -6 : 6), 33, 10, "#3a3340"),
			)
			.join(""),
	);
	// Shared by the closed door and the open one, so that the door keeps its size and place when
	// its state changes.
	const night = { width: 210, height: 380 };
	// A man's doll in a striped shirt with the raccoon's head put over his own. The skin is grey
	// so that hands and neck match the fur.
	const raccoon = pictureOf(
		"raccoon on two legs",
		doll("man-bald", {
			clothes: "shirt",
			top: "white",
			trim: "black",
			pattern: "stripes",
			skin: "grey",
			hat: overHead(icon("raccoon", 240)),
		}),
	);
	// Used twice: as it is when the door stands open, and with a startled sign on top when he
	// takes fright. Thus the raccoon does not shift between the two.
	const outside = combined(door({ ...night, open: true }), [raccoon, 20, -40, 0.68]);
	// Here y counts upwards from the middle of the picture. On the television, 280 high with its
	// cupboard, 62 puts the eyes on the set and not on the doors beneath. The sideways shift comes
	// last because just the broom needs it.
	const stares = (name: string, look: Picture, y: number, scale = 1, x = 0) =>
		improves(name, look, combined(look, [eyes, x, y, scale]));
	// The dark hanging part is painted first and the light upper part over it, which hides the
	// straight edge at 48. The lines of the folds come last, or the two surfaces would cover them.
	const blanket = picture(
		"uncle's quilt",
		230,
		116,
		() =>
			// It lies over his knees, and hangs down from them in folds.
			shape(
				"M16 48L6 104Q28 116 48 106Q70 96 92 108Q116 118 140 106Q162 96 182 107Q204 116 224 104L214 48z",
				"#5f97cc",
			) +
			shape(
				"M52 10Q115 26 178 10Q216 16 220 48Q222 74 182 74Q150 74 115 62Q80 74 48 74Q8 74 10 48Q14 16 52 10z",
				"#8fc4f0",
			) +
			shape("M52 10Q115 26 178 10Q190 12 198 18Q115 44 32 18Q40 12 52 10z", "#d6eafa") +
			line("M74 50Q115 66 156 50", "#6fa6d8", 5) +
			line("M36 82L32 104M84 78L82 102M146 78L148 102M194 82L198 104", "#4a7fb4", 5),
	);
	// Waits hidden at the uncle's place until the quilt gets its eyes; the item is named quilt,
	// but the line belongs to the monster. The eyes are enlarged to 144 wide, half as much again
	// as on a token.
	const covered = picture(
		"quilt monster",
		330,
		300,
		() =>
			shape(
				"M10 300Q0 90 90 50Q165 -20 240 50Q330 90 320 300L280 280L240 300L200 280L165 300L130 280L90 300L50 280z",
				"#7fb6e8",
			) +
			hang(eyes, 165, 120, 1.5) +
			line("M110 190Q165 230 220 190", "#3a3340", 9),
	);

	/** Eyes on the cupboard below are for it as well. */
	const TV = picture(
		"television on its cupboard",
		260,
		280,
		() =>
			stand(cupboard({ width: 260, height: 110 }), 130, 280) +
			stand(television({ width: 240, height: 180 }), 130, 180),
	);

	/** Somebody looks in from the garden. */
	const THIEF = picture("thief behind the window", 156, 124, () =>
		cutTo(0, 0, 156, 124, hang(toned(icon("raccoon", 150), "#1a1440", 0.12), 78, 70)),
	);

	/** What of the window is before him. */
	const SILL = picture(
		"window sill",
		330,
		70,
		() => box(0, 36, 330, 28, "#f1ddd0", 6) + box(0, 36, 330, 9, "#fff3e8", 5),
	);
	// Of the same size as the sill and set at the same place and scale, so the paws rest on its
	// edge; whoever moves one must move the other. They are a thing of their own so that they can
	// change without the sill.
	const PAWS = picture("paws on the window sill", 330, 70, () =>
		[70, 214]
			.map(
				(x) =>
					oval(x, 34, 26, 17, "#5a5570") + line(`M${x - 10} 34v12M${x} 36v13M${x + 10} 34v12`, "#3a3550", 4),
			)
			.join(""),
	);

	return {
		row: {
			configId: 4072,
			levelName: "全屋都醒着",
			title: "门外有小偷！给家具贴上眼睛\n最后再贴门",
			time: 120,
			tipType: "E",
		},
		...itemScene(Level4072, {
			place: livingRoom({ plain: true, width: 1650, time: "night", only: ["carpet"], ownLamp: true }),
			// Depth follows the order. At the window come the frame, the thief, the sill and his
			// paws, all raised by the same 90 so that they stay together on a tall screen. The
			// uncle comes after the sofa and before the quilt, so he sits on the one and under the
			// other. Both children have acts with the numbers 12 and 13, like the door's lines of
			// triumph and of fright: they cry at the one and cheer at the other.
			things: () => [
				motto("夜不闭户", "old", 140),
				higher(
					thing("", windowFrame({ width: 430, height: 400, time: "night", style: "open" })).at(125, 320),
					90,
				),
				higher(thing("peeping", THIEF).at(125, 276).scaled(2.36).inSight(), 90),
				higher(thing("", SILL).at(125, 134).scaled(1.3), 90),
				higher(thing("paws", PAWS).at(125, 134).scaled(1.3), 90),
				moving("door", door(night), {
					idle2: still({ shows: combined(door(night), [eyes, 0, 80, 1.2]) }),
					idle3: still({ shows: outside }),
					idle4: shake({ shows: combined(outside, [icon("exclamation-question-mark", 90), 30, 90]) }),
				}).at(676, -130),
				stares("clock", wallClock({ size: 134, hour: 12 }), -8).at(-444, 190),
				stares("wardrobe", wardrobe({ width: 220, height: 400 }), 60, 1.3).at(-620, -140),
				stares("tv", TV, 62, 1.3).at(430, -65),
				stares("lamp", lamp({ on: true, height: 380 }), 150).at(326, -150),
				moving("sofa", sofa({ width: 430, height: 220 })).at(-290, -190),
				person(
					"aqiang",
					"man-bald",
					{ clothes: "tshirt", top: "green", build: "fat", pose: "sits" },
					{ idle: sleep, idle4072_2: sleep({ face: "shocked" }) },
				)
					.at(-292, -200)
					.scaled(0.72),
				moving("monster", covered).at(-292, -215).hidden(),
				thing("quilt", blanket).at(-292, -142),
				stares("broom", icon("broom", 210), -60, 0.75, -18).at(-420, -330),
				stares("cactus", plant({ width: 130, height: 190 }), 20).at(520, -300),
				stares("bear", icon("teddy-bear", 170), 44, 0.7).at(-226, -400),
				nearer(
					person(
						"gege",
						"boy",
						{ build: "small", clothes: "tshirt", top: "blue" },
						{
							idle: posing(
								{ handL: [-40, 130], handR: [104, 118], lean: 3, head: -10 },
								{ face: "fearful", watches: "up" },
							),
							idle4072_12: cry,
							idle4072_13: cheer,
						},
					)
						.at(0, -385)
						.scaled(1.62),
					1.04,
				),
				nearer(
					person(
						"xiaomei",
						"girl",
						{ build: "small", clothes: "frock", top: "yellow" },
						{
							idle: posing(
								{ handL: [100, 112], handR: [-30, 126], lean: 6, head: 8 },
								{ face: "scared", watches: "up" },
							),
							idle4072_12: cry,
							idle4072_13: cheer,
						},
					)
						.at(206, -388)
						.scaled(1.48),
					1.04,
				),
			],
			tokens: tokens("eyes", eyes, 10),
			items: {
				aqiang: { hint: "一双眼睛给沙发上睡着的叔叔", says: [["aqiang", "呼……谁说我睡着了？呼……"]] },
				lamp: { hint: "一双眼睛给右边的落地灯", says: [["lamp", "亮了一辈子，今天终于看见了！"]] },
				cactus: { hint: "一双眼睛给右边地上的盆栽", says: [["cactus", "别看我绿，我很凶。"]] },
				tv: { hint: "一双眼睛给右边的电视机", says: [["tv", "平时你们看我，今天我看你们！"]] },
				wardrobe: { hint: "一双眼睛给最左边的大衣柜", says: [["wardrobe", "我肚子大，一口装三个小偷！"]] },
				broom: { hint: "一双眼睛给左边地上的扫帚", says: [["broom", "我专扫坏蛋！"]] },
				bear: { hint: "一双眼睛给地上的玩具熊", says: [["bear", "白天我可爱，晚上我值班。"]] },
				clock: { hint: "一双眼睛给左边墙上的钟", says: [["clock", "半夜十二点，我最精神！"]] },
				quilt: {
					hint: "先给睡着的叔叔贴，再给他腿上的蓝被子贴",
					says: [["monster", "呜——我是被窝怪！……呼噜。"]],
				},
				door: { hint: "别的都贴了，最后一双给最右边的门" },
				sofa: {},
			},
			voices: {
				gege: "boy",
				xiaomei: "girl",
				aqiang: "man",
				lamp: "woman",
				cactus: "monster",
				tv: "singer",
				wardrobe: "monster",
				broom: "oldWoman",
				bear: "baby",
				clock: "oldMan",
				monster: "man",
				sofa: "oldMan",
				peeping: "animal",
				door: "animal",
			},
			lines: {
				22: ["xiaomei", "门最后贴！家具还没睁眼呢！"],
				1: ["xiaomei", "哥！门外有小偷，叔叔又睡着了！"],
				2: ["gege", "别怕，我剪了十双眼睛！"],
				17: ["gege", "我自己有眼睛！贴给别的家具！"],
				18: ["xiaomei", "贴给家具，别贴我！"],
				19: ["sofa", "我被压扁了，睁不开眼！"],
				20: ["peeping", "我有眼睛！早看见你们家冰箱了。"],
				21: ["aqiang", "呼……脸上贴满了……呼……"],
				23: ["sofa", "我这儿有被窝怪看着，贴别处吧！"],
				12: ["door", "就这几双眼睛？冰箱归我啦！"],
				13: ["door", "嘿嘿，没人……怎么全在看我？！"],
				14: ["door", "妈呀！这家的扫帚会瞪人！"],
				15: ["gege", "叔叔，小偷跑了！……叔叔？"],
				16: ["monster", "呼……小偷？叫他先脱鞋……呼……"],
			},
		}),
	};
});
