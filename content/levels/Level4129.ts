/*
 * Describes a swimming pool where a woman collects eight disguises so that her coach doesn't
 * recognise her. itemScene gets two halves that belong together: the things on view, and the items
 * with their places, hints and words. Each disguise has one key for both the item to be found and
 * the hidden thing she wears, so the two must be renamed together. Besides these there are things
 * to tap or drag onto a place, such as the loudspeaker and the fork, and three finds that only
 * bring her trouble: the whole melon, the phone and the card.
 */
import type { Picture } from "../../engine";
import { Level4129 } from "../../game/subLevelCode4/Level4129";
import {
	fingersRound,
	lie,
	phone,
	portrait,
	posing,
	run,
	shake,
	shock,
	sleep,
	talk,
	think,
	walk,
} from "../kit/figures";
import { flat } from "../kit/flat";
import { strapless } from "../kit/headgear";
import { icon } from "../kit/icons";
import { pool } from "../kit/places";
import { at, box, disc, faint, hang, line, oval, picture, resized, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { bench, board, chair, fork, longArm, table } from "../kit/things";
import { glassOfWater } from "../kit/things/glassOfWater";
import { wornBuoy } from "../kit/things/wornBuoy";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { area, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

/**
 * Here too order counts: dinghy calls afloat as soon as it is made, so afloat must stand above it.
 * The function kept is first called while the scene is being built, when all drawings exist.
 */
export default level(Level4129, () => {
	// One drawing serves three times: as the item by the table, as the cap on her head and as the
	// melon floating in the pool, which holds her eyes 72 below its middle. A change of size
	// therefore has to suit all three. Its lower edge curves up to 94 in the middle, so it looks
	// hollow.
	const half = picture(
		"half a melon",
		190,
		110,
		() =>
			shape("M6 104Q10 6 95 6T184 104Q95 84 6 104z", "#3f9a4a") +
			line("M40 88Q44 34 70 14M95 84V8M150 88Q146 34 120 14", "#2c7a3a", 10),
	);
	/** She looks out from under it, up to her nose in the water. */
	const eyesUnderMelon = picture(
		"eyes over the water",
		140,
		66,
		() =>
			shape("M6 7Q70 -6 134 7Q140 28 134 42Q70 58 6 42Q0 28 6 7z", "#3b2a2c") +
			shape("M24 4Q70 -4 116 4Q122 26 116 46Q70 56 24 46Q18 26 24 4z", "#f8d3ac") +
			hang(icon("eyes", 68), 70, 24) +
			line("M0 44Q70 66 140 44", "#d5f5fc", 7),
	);
	// The area "on the melon", where the fork has to go, repeats this picture's size of 190 by 170
	// and the item's place at 670, -26. If one changes, the others must follow, or the fork would
	// land beside the fruit. She also wears this drawing when she falls under its weight.
	const whole = picture(
		"whole melon",
		190,
		170,
		() =>
			oval(95, 88, 92, 80, "#4fae58") +
			line("M95 10V166M60 16Q26 88 60 160M130 16Q164 88 130 160", "#2c7a3a", 13) +
			line("M95 10q4 -12 18 -6", "#7a5a35", 8),
	);
	/** All over her face but for the eyes: it is seen beside whatever glasses she wears. */
	const cream = picture("cream", 160, 150, () =>
		faint(
			0.9,
			disc(24, 88, 24, "#ffffff") +
				disc(136, 88, 24, "#ffffff") +
				oval(80, 14, 44, 14, "#ffffff") +
				oval(80, 120, 54, 28, "#ffffff"),
		),
	);
	// Two columns of five lines, 64 wide, run from y 40 in steps of 17. In her hands the same
	// sheet is centred in a picture 20 wider, which leaves 10 on each side for the fingers. There
	// it is turned by 180 degrees, and the coach's remark that it is upside down depends on that.
	const paper = picture(
		"newspaper",
		170,
		130,
		() =>
			box(0, 0, 170, 130, "#f4efe2", 4) +
			box(14, 12, 142, 16, "#6d6a66", 3) +
			times(5, (i) => box(14, 40 + i * 17, 64, 7, "#b5b0a4")) +
			times(5, (i) => box(92, 40 + i * 17, 64, 7, "#b5b0a4")),
	);
	/** Both hands are at its edges. */
	const heldPaper = picture("newspaper in her hands", 190, 130, () =>
		[hang(paper, 95, 65), at(6, 72, fingersRound(), 1.35, -90), at(184, 72, fingersRound(), 1.35, 90)].join(
			"",
		),
	);
	/** Its lower end is under water, and rings run from it. */
	const afloat = (what: Picture) =>
		picture(`${what.name} afloat`, what.width + 60, what.height + 20, () => {
			// This is the middle of the waterline, 6 above the lower end of what floats. The frame
			// is 60 wider, hence the 30. For the boat of 230 by 96 the frame is 290 by 116 and the
			// point is 145, 90.
			const [x, y] = [what.width / 2 + 30, what.height - 6];
			// The water is drawn over the object, so its lower end looks sunk; the other way round
			// it would lie on top. The near ring spans 0.92 of the object's width, and the far one
			// runs from 8 to 8 before the frame's other side. For the boat these are about 39 to
			// 251 and 8 to 282.
			return (
				hang(what, x, what.height / 2) +
				faint(0.85, oval(x, y + 8, what.width * 0.52, 15, "#8fc9d6")) +
				line(
					`M${x - what.width * 0.46} ${y}q${what.width * 0.46} 15 ${what.width * 0.92} 0M8 ${y + 10}q${x - 8} 18 ${2 * x - 16} 0`,
					"#e6fbff",
					4,
				)
			);
		});
	/** Somebody has left it with all that a beginner needs. */
	const dinghy = afloat(
		picture(
			"rubber boat",
			230,
			96,
			() =>
				oval(115, 48, 113, 46, "#f2a52e") +
				oval(115, 42, 111, 40, "#ffd04f") +
				oval(115, 42, 78, 21, "#3f7fa0") +
				line("M18 34Q60 8 112 8", "#fff0b8", 7) +
				line("M60 84L52 64M170 84L178 64", "#d98a1e", 8),
		),
	);
	/** What becomes of her once she is caught. */
	const swimmer = () => afloat(portrait("woman", 160, { face: "straining" }));
	// Places are counted from her, since all eight are held by her figure: the buoy is low at 112,
	// the glasses are near 320 and the duck is at 452. The thing is returned, so a caller can
	// still turn it.
	const kept = (key: string, what: Picture, x: number, y: number) => thing(key, what).at(x, y).hidden();

	/** They hang round his neck while he sleeps. */
	const glassesOnCord = picture(
		"sunglasses on a cord",
		120,
		150,
		() => line("M12 96Q10 34 34 6M108 96Q110 34 86 6", "#3a3340", 4) + hang(icon("sunglasses", 110), 60, 104),
	);

	// The sunglasses have no place of their own because the sleeping man wears them. Where an item
	// has both look and held, the first is how it lies in the scene and the second how it is
	// carried, so the duck leaves its rings in the water. The title promises eight disguises and
	// must agree with the items. Lines go by number, not by position, and 28 and 30 are sounds
	// instead of speech.
	return {
		row: {
			configId: 4129,
			levelName: "躲着游泳教练",
			title: "三年年卡，今天第一次来！\n伪装8样，别让教练认出来",
			time: 150,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...itemScene(Level4129, {
			place: pool({ width: 1650, without: ["chairs", "ladder"] }),
			// For "nz" the spread of acts comes before idle, so the frightened crouch written here
			// wins over an idle from there. "bubbles" and the eyes it holds are each hidden in
			// their own right. The name "yong_chi" is both this area and the place where the items
			// want her dragged, so it must stay the same in both.
			things: (acts) => [
				motto("来都来了", "blue"),
				thing("", bench({ width: 260, height: 130, color: "#ffb45e" })).at(-482, -120),
				thing("", board({ width: 100, hooks: 1 })).at(600, 160),
				thing("", board({ width: 100, hooks: 1 })).at(-585, 170),
				moving("ld", icon("loudspeaker", 112), { shakes: shake() }).at(-4, 410),
				thing("table", table({ width: 250, height: 120, color: "#ffffff" })).at(700, -170),
				area("on the melon", 670, -26, 190, 170),
				// The fork stands in it.
				thing("", glassOfWater).at(788, -92).scaled(0.8),
				thing("", chair({ width: 170, height: 270, color: "#5087ff", seat: "#ffffff" })).at(500, -96),
				person(
					"nan2",
					"man-curly-hair",
					{ clothes: "trunks", bottom: "green", pose: "sits" },
					{ idle: sleep() },
					{ sunglasses: { wears: glassesOnCord } },
				)
					.at(500, -222)
					.scaled(0.75),
				thing("qi_chuan", dinghy).at(-190, -372),
				area("yong_chi", 40, -420, 1560, 170),
				thing("bubbles", half)
					.at(40, -390)
					.hidden()
					.holding(thing("snorkel up", eyesUnderMelon).at(0, -72).hidden()),
				person(
					"nan",
					"man-beard",
					{
						clothes: "sporty",
						top: "red",
						bottom: "navy",
						trim: "white",
						holds: icon("stopwatch", 96),
					},
					{
						idle: posing(
							{ handL: [72, 42], handR: [106, 104], lean: -5, head: -9, legL: -8, legR: 8 },
							{ face: "sly", watches: "right" },
						),
						speaks: talk(),
						walk: walk(),
						runs: run({ face: "happy" }),
						looks: think(),
					},
				)
					.at(-222, -262)
					.scaled(1.42),
				draggable(
					person(
						"nz",
						"woman",
						{ clothes: "swimsuit", top: "orange", trim: "yellow", face: "scared" },
						{
							...acts("nz"),
							idle: posing(
								{ handL: [34, 150], handR: [44, 150], lean: -10, head: 4, crouch: 18, legL: 8, legR: 4 },
								{ watches: "up left", face: "scared" },
							),
						},
					),
					"nz",
				)
					.at(146, -262)
					.scaled(1.2)
					.holding(
						kept("buoy", wornBuoy(), -6, 112),
						kept("cream", cream, 34, 326),
						kept("snorkel", icon("diving-mask", 150), 34, 316).turned(-8),
						kept("sunglasses", icon("sunglasses", 150), 30, 318).turned(-8),
						kept("melon", half, 30, 404).turned(-8),
						kept("goggles", strapless("goggles", 150), 34, 342).turned(-8),
						kept("duck", icon("duck", 120), 38, 452).inSight(),
						kept("newspaper", heldPaper, 0, 198).turned(180),
					),
				thing("swimmer", swimmer()).at(190, -336).hidden(),
				grabber(longArm("#f8c8a4", "smooth", "#f0464d")),
			],
			items: {
				ld: {
					by: "tap",
					hint: "点一下墙上的喇叭，把教练喊走",
					says: [
						["", "喇叭：王教练！有人要买课！"],
						["nan", "买课？在哪？在哪？"],
					],
				},
				buoy: {
					look: flat(icon("ring-buoy", 150)),
					held: icon("ring-buoy", 150),
					at: [-190, -350],
					hint: "水上的泳圈给姑娘，先藏住腰",
					says: [
						["nz", "套上泳圈，我就是个圆。"],
						["nan", "这位大姐，自带浮力。"],
					],
				},
				goggles: {
					look: icon("goggles", 110),
					at: [-427, -40],
					hint: "左边长椅上的泳镜给姑娘，谁也不认识",
					says: [
						["nz", "泳镜一戴，谁也不睬。"],
						["nan", "眼睛真大，是专业的！"],
					],
				},
				melon: {
					look: half,
					at: [670, -85],
					hint: "右边桌上的叉子拖到西瓜，再把半个西瓜给姑娘",
					says: [
						["nz", "半个西瓜当泳帽，还降温！"],
						["nan", "这泳帽，阻力有点大。"],
					],
				},
				cream: {
					look: icon("lotion-bottle", 110),
					at: [-430, -200],
					hint: "左边长椅下的防晒霜给姑娘，多抹点",
					says: [
						["nz", "涂这么白，影子都不认识我。"],
						["nan", "鬼……贵、贵姓？"],
					],
				},
				duck: {
					look: afloat(icon("duck", 130)),
					held: icon("duck", 120),
					at: [20, -400],
					hint: "水里的鸭子给姑娘，请它站头顶",
					says: [
						["nz", "头顶一只鸭，我就是池塘。"],
						["nan", "这鸭子的核心，比我学员都稳。"],
					],
				},
				snorkel: {
					look: icon("diving-mask", 110),
					at: [600, 102],
					hint: "右边墙上的潜水镜给姑娘，别忘换气",
					says: [
						["nz", "呼——噜——呼——噜——"],
						["nan", "换气不对，要不要报个班？"],
					],
				},
				sunglasses: {
					look: icon("sunglasses", 110),
					hint: "右边小伙睡着了，他的墨镜拖给姑娘",
					says: [
						["nz", "大哥，墨镜借我五分钟！"],
						["nan", "是明星吗？合个影，贴墙上！"],
					],
				},
				newspaper: {
					look: paper,
					at: [-515, -10],
					hint: "左边长椅上的报纸给姑娘，挡一挡",
					says: [
						["nz", "报纸挡胸口，看谁认得我。"],
						["nan", "报纸……您拿倒了。"],
					],
				},
				nz: { onto: "yong_chi", hint: "把姑娘拖进泳池里，别出声" },
				yong_chi: { by: "tap", anyhow: false },
				fork: { look: resized(fork(), 0.8), at: [788, -52], onto: "on the melon" },
				"whole melon": {
					look: whole,
					at: [670, -26],
					plays: lie({ face: "straining", thing: null, look: { wears: whole } }),
					says: [["nz", "好沉！抱不……哎呀！"]],
				},
				phone: {
					look: icon("mobile-phone", 100),
					at: [-590, -232],
					plays: phone({ face: "shocked" }),
					says: [["nz", "喂？……教、教练？！"]],
				},
				badge: {
					look: icon("identification-card", 100),
					at: [-585, 112],
					plays: shock,
					says: [["nz", "糟了，年卡上有我照片！"]],
				},
			},
			voices: { nz: "woman", bubbles: "woman", nan: "man" },
			lines: {
				1: ["nz", "三年前办的年卡……那不是我教练吗？！"],
				35: ["nz", "他还盯着我！谁把他喊走？"],
				36: ["nz", "整个西瓜？我可抱不动！"],
				37: ["nz", "手机拿远点！教练天天打给我！"],
				38: ["nz", "年卡？上面有我名字！"],
				39: ["nz", "叉子这么细，挡不住我的脸！"],
				21: ["nan", "小李？！你说“明天一定来”，说了三年！"],
				24: ["nan", "这位女士好面熟，我走近看看……"],
				25: ["bubbles", "咕噜咕噜……（明天……明天一定来）"],
				26: ["nan", "人呢？……八成又是“明天来”。"],
				27: ["nan", "小李！来都来了，先游两千米！"],
				28: effect("splash", "4129_splash"),
				31: ["nz", "现在跳？他正看着呢！"],
				32: ["nan", "给我的？……等等，你在帮谁打扮？"],
				33: ["nz", "别把我往他那儿推！"],
				34: ["nz", "嘘！别让教练看见，拖过来给我！"],
				30: effect("whoosh", "4129_caught"),
			},
		}),
	};
});
