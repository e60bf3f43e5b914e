/*
 * Builds a fishing scene at sea as plain data. Drawings are put together from small shape helpers,
 * placed under names in a list of things, and then referred to by those names in the tables of
 * items, voices and lines. An item key is either one name or two joined by ">", the dragged one
 * before the one that receives it, so renaming a thing means renaming it in those tables too. The
 * hints lead from a lit cauldron, fed with a shark's head and a tentacle, to an odd fish that a
 * witch's green potion finally makes pretty.
 */
import type { Picture } from "../../engine";
import { Level2009 } from "../../game/subLevelCode2/Level2009";
import {
	cheer,
	cry,
	dance,
	doll,
	hop,
	inStance,
	motion,
	nod,
	pictureOf,
	posing,
	wave,
	wholePerson,
} from "../kit/figures";
import { fading } from "../kit/gradients";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { sea } from "../kit/places";
import {
	at,
	box,
	cutTo,
	disc,
	drawing,
	edged,
	faint,
	hang,
	line,
	markup,
	oval,
	picture,
	shape,
	stand,
	times,
} from "../kit/shapes";
import { cloud, pot } from "../kit/things";
import { potion } from "../kit/things/potion";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { exchanged, improves } from "../scene/spotScene";
import { tokens } from "../scene/stage";
import { area, group, thing } from "../scene/thing";

/**
 * The drawings live inside this function, and those made from others stand below them: the shark's
 * head comes before the odd fish, and the thunderhead before the storm. Keep that order, since a
 * const can't be read before its declaration has run.
 */
export default level(Level2009, () => {
	/** The near side of the raft dips into the water. */
	const raft = picture(
		"raft",
		500,
		130,
		() =>
			at(
				250,
				60,
				times(5, (i) => {
					// Logs nearer to the viewer are longer: the first is 440 wide, the fifth 488,
					// because half grows from 220 to 244.
					const half = 220 + i * 6;
					// Logs lie 20 apart but are 22 thick, so neighbours overlap by 2 and no gap
					// shows between them. The disc is the sawn end: its centre is 11 below the
					// log's top edge, which is half the thickness.
					return (
						box(-half, -50 + i * 20, 2 * half, 22, i % 2 ? "#a9713f" : "#c98752", 11) +
						disc(half - 11, -39 + i * 20, 9, "#e6b480")
					);
				}) + line("M-140 -46L-158 50M140 -46L158 50", "#e8d2a0", 11),
				1,
				-5,
			) +
			shape(
				"M8 116Q20 94 74 100Q100 88 130 96T248 88T372 80Q440 62 492 82Q500 106 440 114Q300 130 120 130Q40 132 8 116z",
				"#a6e3f1",
			),
	);
	/** With a railing behind whoever stands on it; at the stern one gets on. */
	const yacht = picture(
		"yacht",
		640,
		262,
		() =>
			times(7, (i) => line(`M${32 + i * 72} 112V24`, "#dfe8f2", 8)) +
			line("M32 66H464", "#dfe8f2", 6) +
			line("M24 22H472", "#d9a441", 11) +
			// One sees the deck from above.
			shape("M0 110H640Q632 170 590 190H50Q8 170 0 110z", "#e3b57c") +
			line("M10 134H630M20 160H620", "#c9975c", 4) +
			shape("M0 110Q8 166 56 182H584Q632 166 640 110Q606 262 500 262H120Q34 262 0 110z", "#ffffff") +
			line("M44 204H596", "#3f8fd0", 12) +
			line("M2 112Q10 166 56 182H584Q630 166 638 112", "#d9a441", 9),
	);
	/** All that is left of the shark: somebody else was below it. */
	const sharkHead = picture(
		"shark head",
		140,
		110,
		() =>
			shape("M92 20Q104 2 126 2Q116 18 122 36z", "#6f7886") +
			shape("M2 56Q10 18 66 12Q122 12 134 56Q138 84 122 106Q96 92 64 98Q24 96 2 56z", "#98a1ae") +
			shape("M4 60Q40 66 84 60Q124 58 134 70Q134 92 122 106Q96 92 64 98Q24 96 4 60z", "#f4f7fb") +
			shape("M16 66Q44 74 74 64Q70 90 44 88Q24 84 16 66z", "#a8324c") +
			shape("M20 67L27 80L35 69L43 82L51 69L59 80L68 66Q44 74 20 67z", "#ffffff") +
			disc(56, 40, 12, "#ffffff") +
			disc(53, 41, 7, "#2b2230") +
			disc(50, 38, 2.5, "#ffffff") +
			line("M42 26L66 30", "#5a6270", 6) +
			line("M96 40q7 12 0 24M108 40q7 12 0 24M120 42q6 11 0 22", "#6f7886", 5),
	);
	// Gives the cauldron with 0, 1 or 2 flames; the number is part of the name, so the three
	// pictures have different ones. One flame sits in the middle at x = 85, since the offset is
	// multiplied by fires - 1 = 0; two sit at 53 and 117. A third would fall on the second, as i
	// is only tested for being zero. The soup changes colour at the second flame, not at the
	// first.
	const cauldron = (fires: number) =>
		picture(
			`cauldron ${fires}`,
			170,
			170,
			() =>
				stand(pot({ width: 160, height: 110, soup: fires > 1 ? "#ff7a4a" : "#8fdcff" }), 85, 130) +
				times(fires, (i) => hang(icon("fire", 70), 85 + (fires - 1) * (i ? 32 : -32), 138)),
		);
	// The root is at the bottom, at y = 100, and the tip at the top. In the soup the picture is
	// cut at y = 96, so the thick root end disappears and the arm seems to rise out of the broth.
	const leg = picture(
		"tentacle",
		60,
		110,
		() =>
			line("M14 100Q54 84 34 54T40 10", "#d8536a", 20) +
			disc(42, 78, 4, "#ffd0d8") +
			disc(36, 56, 4, "#ffd0d8") +
			disc(36, 32, 4, "#ffd0d8"),
	);
	/** What boils is in the soup up to here. */
	const inSoup = (what: Picture, x: number, y: number, wide: number) =>
		picture(
			`${what.name} in the soup`,
			what.width,
			y + 12,
			() => cutTo(0, 0, what.width, y, markup(what)) + oval(x, y, wide, 9, "#ff7a4a"),
		);
	// It is used twice, as the hat in the old man's "mao" look and as what is dragged for
	// "tou_fa", so a change here keeps the two alike.
	const oneHair = picture("one hair", 80, 90, () => line("M40 88Q28 50 44 34T34 6", "#6b5b52", 8));
	/** She knocks at it from inside, and one sees the sky through it. */
	const witch = pictureOf(
		"witch who knocks",
		inStance(doll("woman-mage", { clothes: "robe", top: "purple", face: "scared", shadow: false }), {
			handL: [92, 236],
			handR: [104, 250],
		}),
		300,
		450,
	);
	const bubbleWith = picture("caught witch", 210, 210, () => {
		// A circle of radius 99 round (105, 105), made of two half arcs: a single SVG arc whose
		// start and end coincide draws nothing. With the 5 wide edge it reaches to 101.5, which
		// still fits the 210 square.
		const skin = "M6 105A99 99 0 1 1 204 105A99 99 0 1 1 6 105z";
		// The witch lies between two uses of the same skin: the pale filling is behind her, while
		// the edge, the coloured sheen and the highlights come after her. That puts her inside the
		// bubble instead of in front of it.
		return (
			faint(0.4, shape(skin, "#c9efff")) +
			hang(witch, 105, 108, 0.38) +
			edged(skin, "none", "#ffffff", 5) +
			faint(
				0.8,
				line("M20 140A92 92 0 0 0 96 196", "#ffb8e6", 9) + line("M190 70A92 92 0 0 1 194 130", "#b8f0c8", 8),
			) +
			shape("M34 76Q52 36 96 24Q60 46 48 82z", "#ffffff") +
			disc(110, 22, 6, "#ffffff")
		);
	});
	// Height and tilt are a quarter of a turn apart, so it rocks while passing the middle and is
	// level at the top and bottom: a share of 0 gives up 9 and tilt 4, 0.25 gives 18 and 0, 0.75
	// gives 0 and 0. Both run through one full turn, so share 1 equals share 0 and the motion
	// repeats without a jump.
	const drifts = motion(2.6, {}, (share) => ({
		up: 9 + 9 * Math.sin(2 * Math.PI * share),
		tilt: 4 * Math.cos(2 * Math.PI * share),
	}));
	/** It is thick, and heavy with rain: nothing shines through it. */
	const LUMPS = [
		[92, 150, 66],
		[180, 104, 84],
		[296, 92, 92],
		[410, 108, 82],
		[516, 146, 70],
		[250, 166, 72],
		[366, 168, 72],
	] as const;
	// Three passes over the same lumps, each lighter, smaller and further up and to the left. A
	// whole pass is finished before the next begins; drawn lump by lump, the dark disc of one
	// would cover the light of its neighbour. The slice leaves the last two lumps without the
	// lightest tone because they form the underside, so they must stay at the end of the list.
	const thunderhead = picture(
		"thunderhead",
		600,
		240,
		() =>
			LUMPS.map(([x, y, r]) => disc(x, y, r, "#3d4566")).join("") +
			LUMPS.map(([x, y, r]) => disc(x - 3, y - 9, r * 0.92, "#59637f")).join("") +
			LUMPS.slice(0, 5)
				.map(([x, y, r]) => disc(x - 6, y - 20, r * 0.76, "#707b9c"))
				.join(""),
	);
	// The cloud comes last: it hides the flat upper end of the lightning, which starts at y = 200
	// behind it.
	const storm = picture(
		"storm",
		620,
		400,
		() =>
			line("M150 220l-16 60M250 230l-16 70M440 226l-16 66M530 210l-14 52", "#7fa6cf", 8) +
			shape("M330 200L262 300H310L284 390L384 274H334L366 200z", "#ffd23f") +
			hang(thunderhead, 310, 125),
	);
	/** Its ends lie on clouds. */
	const rainbow = picture(
		"whole rainbow",
		720,
		330,
		() =>
			["#f0464d", "#ff9d3c", "#ffd84a", "#5fc36a", "#4aa3e8", "#8a5fd0"]
				.map((color, i) =>
					line(`M${72 + i * 20} 300A${288 - i * 20} ${288 - i * 20} 0 0 1 ${648 - i * 20} 300`, color, 21),
				)
				.join("") +
			hang(cloud({ width: 230, height: 110 }), 122, 275) +
			hang(cloud({ width: 230, height: 110 }), 598, 275),
	);
	// Both things that went into the soup, in one animal. The head is drawn second and covers the
	// upper part of the octopus, whose own top begins at y = 80.
	const odd = picture(
		"odd fish",
		240,
		250,
		() => hang(icon("octopus", 170), 120, 165) + hang(sharkHead, 118, 78, 1.3),
	);

	/** All that he has at first: no fish takes it seriously. */
	const twig = picture(
		{ name: "twig with a thread", held: grip(-0.01, 0.01) },
		620,
		460,
		() =>
			line("M596 42Q604 150 590 296", "#ffffff", 4) +
			line("M270 262Q420 170 596 42M408 178L420 112", "#8a5a35", 11) +
			shape("M420 112Q394 100 396 74Q426 80 420 112z", "#6fb04a") +
			line("M590 296q14 18 0 26t-14 -10", "#5b6b82", 5),
	);

	/** What is in the water is seen down to here. */
	const surface = picture(
		"surface of the sea",
		900,
		170,
		() =>
			faint(
				0.82,
				shape("M0 26Q56 0 112 22T225 22T338 22T450 22T562 22T675 22T788 22T900 22V170H0z", "#4fb2d4"),
			) + line("M0 26Q56 0 112 22T225 22T338 22T450 22T562 22T675 22T788 22T900 22", "#ffffff", 7),
	);

	/** Over the rail and into the water. Its middle is in his hand. */
	const rod = picture(
		"long rod",
		130,
		700,
		() =>
			line("M108 92V640", "#ffffff", 3) +
			line("M58 396Q64 180 108 92", "#8a5a35", 9) +
			disc(60, 330, 12, "#5b6b82") +
			disc(108, 640, 13, "#f0464d"),
	);

	/** Below a thunderstorm the sky is dark down to the sea. */
	const gloom = drawing("gloom", 1300, 1000, () =>
		fading(
			[
				[0, "#2c3357", 0.92],
				[0.62, "#46537f", 0.82],
				[1, "#6f86b0", 0.5],
			],
			(fill) => box(0, 0, 1300, 1000, fill),
		),
	);

	/** He has only eyes for what he may catch. */
	const breaker = picture(
		"towering wave",
		620,
		760,
		() =>
			shape(
				"M620 760V300Q600 90 400 34Q220 -16 92 70Q20 124 30 214Q60 160 118 158Q84 190 92 246Q130 186 190 196Q166 226 184 270Q240 216 300 268Q392 352 372 520Q360 660 250 760z",
				"#2f86c4",
			) +
			shape("M620 760V420Q590 190 400 110Q300 70 214 100Q380 130 446 300Q500 470 400 760z", "#4aa5dc") +
			shape("M620 760V560Q600 330 470 200Q560 360 540 520Q530 660 480 760z", "#7cc6ec") +
			shape(
				"M30 214Q6 110 96 58Q220 -20 400 30Q300 22 240 50Q250 74 226 84Q200 66 176 84Q186 112 154 124Q124 108 104 130Q104 152 80 156Q54 160 30 214z",
				"#ffffff",
			) +
			disc(70, 262, 12, "#ffffff") +
			disc(140, 290, 9, "#ffffff") +
			disc(30, 300, 8, "#ffffff"),
	);

	return {
		row: {
			configId: 2009,
			levelName: "爷爷与海",
			title: "爷爷想钓一条美人鱼！\n金币帮他把装备升级",
			time: 120,
			tipType: "E",
			lists: ["变身改造"],
		},
		card: { at: [20, -15], width: 790 },
		...itemScene(Level2009, {
			place: sea({ only: [], ownSun: true }),
			// The list runs from back to front: the dark sky comes first, and the half transparent
			// water last, over the hull, the shark and the octopus. Things marked hidden are
			// absent at the start. The areas "hai" and "yu_gan" draw nothing and only widen a
			// target, as the onto lists of "tian" and "yu_gan" show. The eight coins match the
			// eight items whose hints ask for one, counting "guo" and "guo 2" separately. The
			// green potion appears at [75, 190], exactly where the purple one stands.
			things: () => [
				// With the storm the wave and the darkness go.
				group(
					"lang",
					thing("", gloom).at(0, 526),
					thing("", breaker).at(160, -60),
					// All that rages is one storm. Its middle is in the wave, so that whatever floats elsewhere is nearer.
					area("hai", 300, -60, 1350, 760),
				),
				improves("tian", storm, rainbow).at(34, 330),
				person(
					"nv_wu",
					"woman-mage",
					{ clothes: "robe", top: "purple", shadow: false },
					{ idle: wave(), idle2: cheer() },
				)
					.at(268, 205)
					.scaled(0.66)
					.size(190, 500)
					.holding(
						thing("", cloud({ width: 260, height: 110 })).at(0, 4),
						// What she mixes stands on another one.
						thing("", cloud({ width: 230, height: 96 })).at(-292, -106),
					)
					.hidden(),
				thing("yao", potion("purple", "#8a3fd0", "#c99cf5"))
					.at(75, 190)
					.hidden(),
				animal(
					"guai_yu",
					odd,
					{ shadow: false },
					{ idle: hop(), idle2: dance({ shows: wholePerson("woman-merpeople", 300) }) },
				)
					.at(225, -225)
					.hidden(),
				improves("mu_fa", raft, yacht).at(-30, -300),
				animal("pao_pao", bubbleWith, { size: 180, shadow: false, face: false }, { idle: drifts }).at(
					278,
					228,
				),
				person(
					"ye_ye",
					"old-man",
					{ clothes: "tunic", top: "sky", holds: twig },
					{
						idle: posing(
							{ handL: [112, 150], handR: [104, 96], lean: 7, head: 4 },
							{ looks: "right", face: "alarmed" },
						),
						idle2: nod(),
						idle3: nod({ face: "loving" }),
						idle4: cry({ length: 3 }),
					},
					{ mao: { hat: oneHair }, yu_gan: { holds: rod } },
				)
					.at(-168, -214)
					.scaled(1.06),
				area("yu_gan", 40, 30, 330, 270),
				improves("guo", cauldron(0), cauldron(1), cauldron(2)).at(80, -215).hidden(),
				exchanged("sha_yu", "shark", "dolphin", 130, -408, 190),
				animal("zhang_yu", "octopus", { size: 160, shadow: false }, {}).at(-20, -425),
				thing("", surface).at(0, -432),
			],
			tokens: tokens("coin", icon("coin", 92), 8),
			speaker: "ye_ye",
			items: {
				yu_gan: {
					onto: ["yu_gan", "ye_ye"],
					hint: "金币给爷爷手里的树枝，换根鱼竿",
					says: "有竿了！美人鱼喜欢吃什么？蚯蚓？",
				},
				mu_fa: { hint: "金币给脚下的木筏，快散架了", says: "木筏变游艇！先别问油费。" },
				sha_yu: { hint: "金币给鲨鱼，看看它的真面目", says: [["sha_yu", "其实我是海豚，戴帽子吓唬人的。"]] },
				tian: {
					onto: ["tian", "hai"],
					hint: "金币给头顶的乌云，别打雷了",
					says: "天晴了！美人鱼该出来晒太阳了。",
				},
				zhang_yu: {
					hint: "金币给橙色的章鱼，跟它借条腿",
					says: [["zhang_yu", "八条腿，租你一条。月底还。"]],
				},
				guo: { hint: "金币给船上的锅，生火", says: "点火！锅底总算不凉了。" },
				"guo 2": { hint: "再给锅一枚金币，火太小", says: "水开了！下点什么好呢？" },
				"sha_mao>guo": {
					look: sharkHead,
					at: [130, -360],
					lands: { at: [58, -94], size: 68, look: inSoup(sharkHead, 66, 92, 66) },
					hint: "海豚摘下的鲨鱼头，拖进锅里煮汤",
					says: "先煮帽子。别问，祖传秘方。",
				},
				"jiao>guo": {
					look: leg,
					at: [-170, -370],
					lands: { at: [108, -88], size: 52, look: inSoup(leg, 20, 96, 18) },
					hint: "左边海里的粉色章鱼腿，拖进锅里",
					says: "再加一条腿，汤会自己走路。",
				},
				pao_pao: {
					by: "tap",
					hint: "点一下右上角的大泡泡，放女巫出来",
					says: [["nv_wu", "自由了！我吹泡泡糖把自己吹进去了。"]],
				},
				"coin>pao_pao": {},
				nv_wu: { hint: "金币给紫袍女巫，请她熬药", says: [["nv_wu", "收钱，熬药。还差一根老头发！"]] },
				tou_fa: {
					look: oneHair,
					// She has asked for it.
					onto: ["yao", "nv_wu"],
					hint: "爷爷头顶那根头发，拖进女巫的紫药水",
					says: "那是我最后一根！我给它取过名字！",
				},
				"lv_yao>guai_yu": {
					look: potion("green", "#3fae4a", "#a5ec8c"),
					at: [75, 190],
					hint: "绿药水给锅里蹦出来的怪鱼，变漂亮",
					says: [["guai_yu", "谢谢爷爷！你的汤，像我妈煮的。"]],
				},
			},
			voices: {
				ye_ye: "oldMan",
				sha_yu: "animal",
				zhang_yu: "animal",
				pao_pao: "woman",
				nv_wu: "woman",
				guai_yu: "girl",
			},
			lines: {
				1: ["ye_ye", "钓了六十年，今天一定钓到美人鱼！"],
				5: ["ye_ye", "蹦出来个什么？美……丑人鱼？"],
				9: ["guai_yu", "爷爷，到底是谁钓到了谁？"],
				24: ["pao_pao", "（砰砰砰）外面有人吗？放我出去！"],
				14: ["ye_ye", "我不缺钱，我缺美人鱼！"],
				17: ["zhang_yu", "破木筏？我一条腿都不上去。"],
				23: ["ye_ye", "先给我鱼竿，头发再商量！"],
				25: ["nv_wu", "那是变漂亮的药，你倒哪儿呢？！"],
				26: ["ye_ye", "火有点小，煮到明年吧……"],
				21: ["ye_ye", "水还没开，下锅就成泡澡了。"],
				28: ["nv_wu", "给我？我已经够漂亮了！"],
				27: ["nv_wu", "先收费，后熬药，再谈头发！"],
			},
		}),
	};
});
