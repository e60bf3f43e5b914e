/*
 * Builds a house of four rooms, with an animal in each and a woman with a key in the lift.
 * Pictures made for this level come first; `pet` then gives each animal its base look and the
 * looks it can change to. The returned object joins the row data, the card and what `itemScene`
 * makes of rooms, items and lines. Strings hold it together: names given to things are used again
 * by items, voices and lines, so a renamed figure has to be renamed there too.
 */
import type { Picture } from "../../engine";
import { Triggers } from "../../game/scripts/toolkit/Triggers";
import { Level4122 } from "../../game/subLevelCode4/Level4122";
import { animalEye } from "../kit/animalEye";
import { cheer, eat, fret, keeping, lowHat, nod, posing, pulledDown, rage, run, shake } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { bareWall, bathroom, dressingRoom, livingRoom, study } from "../kit/places";
import { at, box, disc, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { curtain, painting, windowFrame } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { wearing } from "../scene/landing";
import { paperMotto } from "../scene/motto";
import { animal, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { IN_LIFT, IN_ROOM, storeys } from "../scene/storeys";
import { thing } from "../scene/thing";

/**
 * The same class is handed to `level` here and to `itemScene` below; change both together.
 */
export default level(Level4122, () => {
	// Shared by the animals, the canvas of the octopus, the width of the heels and the landing
	// size of the shoes. The heels sit at 28 and 262, close to the outermost arm ends at 22 and
	// 270.5, and this holds only while all of them use one size.
	const SIZE = 290;
	/** They fill their rooms. */
	const LARGE = 1.34;
	/** The lift is on the right here. */
	const ROOM = { x: -150, y: IN_ROOM.y };
	// Nine overlapping discs along half a sine wave: the centres start at a height of 24, sag to
	// 44 at the fifth and are back at about 24 at the ninth, which rounds off the chin.
	const beard = pulledDown(
		picture("beard", 190, 70, () =>
			times(9, (i) => disc(22 + i * 18, 24 + 20 * Math.sin(i * 0.39), 21, i % 2 ? "#7a4a21" : "#8a5628")),
		),
		170,
	);
	/** Where the eight arms of the octopus reach the ground. */
	const ENDS = Array.from({ length: 8 }, (_, i) => ({ x: 22 + i * 35.5, y: i % 2 ? 272 : 260 }));
	/** An arm of hers, or its end beyond such a share of its way. */
	const armFrom = (i: number, share: number) => {
		// The whole arm is a quadratic curve from the body, through a control point straight above
		// the foot, to the foot. With a share of 0 all of it is drawn; 0.6 and 0.7 give the two
		// layers of a stocking, which therefore follow the arm exactly.
		const { x, y } = ENDS[i];
		// The arms leave the body only 12 apart but end 35.5 apart, so they fan out. `rest` is
		// what remains of the way.
		const [left, rest] = [104 + i * 12, 1 - share];
		// The point of the curve at `share`, from the start (left, 176), the control point (x,
		// 196) and the end (x, y); 392 is twice 196. For arm 0 at 0.6 that is 22 + 82 * 0.16 = 35
		// across and 216 down.
		const from = [x + (left - x) * rest ** 2, 176 * rest ** 2 + 392 * share * rest + y * share ** 2];
		// The remaining piece needs its own control point, which lies at `share` of the way from
		// the old one to the foot. For arm 0 at 0.6 this gives M35 216Q22 234 22 260. Keeping the
		// old control point would make the stocking leave the arm.
		return `M${from.map(Math.round).join(" ")}Q${x} ${Math.round(196 * rest + y * share)} ${x} ${y}`;
	};
	/** She looks at us, unlike the one of the icon set. */
	const octopus = (hasStockings: boolean, isScared = false) =>
		picture(
			`octopus ${hasStockings ? "in stockings" : "barefoot"} ${isScared}`,
			SIZE,
			SIZE,
			() =>
				ENDS.map((_, i) => line(armFrom(i, 0), i % 2 ? "#ff8a5c" : "#f0703f", 27)).join("") +
				(hasStockings
					? ENDS.map(
							(_, i) => line(armFrom(i, 0.6), "#3a2733", 31) + line(armFrom(i, 0.7), "#8a5f62", 30),
						).join("")
					: "") +
				oval(145, 112, 92, 90, "#ff8a5c") +
				oval(118, 66, 26, 15, "#ffb08c") +
				[108, 182].map((x) => animalEye(x, 118, isScared ? 29 : 23, { open: isScared ? 2 : 1 })).join("") +
				disc(84, 146, 12, "#ff6f7d") +
				disc(206, 146, 12, "#ff6f7d") +
				(isScared ? oval(145, 164, 17, 21, "#8f2f35") : line("M128 150Q145 168 162 150", "#8f2f35", 7)),
		);
	/** As thin as they are long. */
	const stockings = picture("stockings", 110, 120, () =>
		[0, 1]
			.map((i) =>
				at(
					i * 44,
					i * 3,
					shape(
						"M16 8H40Q42 40 36 66Q36 84 52 96Q62 108 50 113Q34 116 22 100Q14 84 17 62Q12 36 16 8z",
						"#8a5f62",
					) +
						line("M22 20Q20 42 23 62Q22 84 34 98", "#bd9390", 5) +
						shape("M30 92Q42 88 52 96Q62 108 50 113Q38 114 30 108z", "#5a3a44") +
						box(12, 2, 31, 17, "#3a2733", 4) +
						line("M17 11H38", "#a07a88", 3),
				),
			)
			.join(""),
	);
	/** On the outermost two of her feet. */
	const heels = picture(
		"high heels",
		SIZE,
		60,
		() => hang(icon("high-heeled-shoe", 62), 28, 30) + hang(icon("high-heeled-shoe", 62), 262, 30),
	);

	/** Sits higher than a hat does, where eyes are high as well. */
	const raised = (what: Picture, by: number) =>
		lowHat(
			what.air ?? 0,
			picture(`high ${what.name}`, what.width, what.height + by, () => markup(what)),
		);

	/** Whoever comes up must not get in yet. */
	const holdsDoor = posing(
		{ handL: [60, 180], handR: [150, 150], lean: 8, head: 4 },
		{ face: "fearful", watches: "right" },
	);
	/** He can't help it: it reaches to his chest. */
	const tongue = picture(
		"long tongue",
		70,
		250,
		() =>
			shape("M14 0H56V112Q56 142 35 142T14 112z", "#e8556a") +
			shape("M20 0H50V108Q50 134 35 134T20 108z", "#ff7f8f") +
			line("M35 0V104", "#d9465c", 5),
	);
	/** At the tips of his wings, which hang down. */
	const mittens = picture("gloves of a penguin", 320, 230, () =>
		[
			[44, 192],
			[276, 168],
		]
			.map(([x, turn]) => at(x, 156, hang(icon("gloves", 92), 0, 0), 1, turn))
			.join(""),
	);
	// Toned once and used twice, as the item in the tray and as the veil. In the veil it is drawn
	// before the hat, so the brim covers its upper edge.
	const web = toned(icon("spider-web", 150), "#4c4f6e", 0.7);
	/** It hangs down from the brim, as far as her eyes. */
	const veiled = lowHat(
		icon("womans-hat", 200).air ?? 0,
		picture("hat with a veil", 200, 340, () => hang(web, 100, 214, 1.05) + markup(icon("womans-hat", 200))),
	);

	// The floor number becomes part of the name, `ren1` to `ren4`, and only floor 1 idles with the
	// door held. What is in `worn` belongs to the base look; a skin has to say `hat: undefined`
	// outright to take a hat off, as `guang` does with the beard.
	const pet = (
		floor: number,
		what: IconName | Picture,
		skins: Parameters<typeof animal>[4],
		worn: { hat?: Picture; wears?: Picture } = {},
	) =>
		animal(
			`ren${floor}`,
			what,
			{ size: SIZE, ...worn },
			{ idle: floor === 1 ? holdsDoor : fret(), "4122_2": cheer(), "4122_6": shake(), caught: run() },
			skins,
		)
			.at(ROOM.x, ROOM.y)
			.scaled(LARGE);

	// Three fish of 74 at 10, 84 and 160 fill the 240 of the width, and they start at 24, about
	// where the line sags lowest (25).
	const feast = picture(
		"fish on a line",
		240,
		130,
		() =>
			line("M0 10Q120 40 240 10", "#9a6238", 6) +
			[10, 84, 160].map((x) => at(x, 24, markup(icon("fish", 74)))).join(""),
	);
	/** The fish hang out below it. */
	const bathCurtain = (open: boolean) => curtain({ width: 320, height: 180, color: "#a8dcc8", open });
	// As wide as the fish on their line, so it takes their place without a shift. The same picture
	// lies in the tray and is the second look of `haibao`.
	const poster = picture(
		{ name: "poster", tells: true },
		240,
		190,
		() =>
			box(20, 0, 200, 180, "#5b6fd6", 8) +
			box(30, 10, 180, 160, "#ffe9d0", 6) +
			at(62, 30, markup(icon("soccer-ball", 120))),
	);

	/** He has tried to keep his nails short. */
	const clawed = picture("scratch in the wallpaper", 170, 150, () => {
		// Four claws, four tears, 26 apart. The fractions 1.4 and 1.6 keep the outer ones from
		// being mirror images.
		const tears = [0, 1, 2, 3].map((i) => {
			// The middle tears start higher and end lower than the outer ones: the first runs from
			// 23.8 to 102, the second from 16.8 to 112.
			const [x, y, low] = [64 + i * 26, 14 + Math.abs(i - 1.4) * 7, 118 - Math.abs(i - 1.6) * 10];
			// Goes down along one curve and back along another between the same two ends, so the
			// tear is pointed at both and widest halfway. Its lower end lies 26 to the left.
			return shape(
				`M${x} ${y}Q${x + 4} ${low / 2} ${x - 26} ${low}Q${x - 10} ${low / 2} ${x} ${y}z`,
				"#5f9296",
			);
		});
		// The strip comes after the tears to lie over their ends. Its darker curl uses the strip's
		// own lower corners, 78 140 and 64 138, so move them together.
		return (
			tears.join("") +
			// One strip of it hangs down.
			shape("M62 106Q74 108 84 100Q90 124 78 140Q70 146 64 138Q72 126 62 106z", "#d9f0ee") +
			shape("M78 140Q70 146 64 138Q70 132 76 132z", "#86b9ba")
		);
	});
	// Stands on the top floor and is also what the woman eats, so both show the same tin. The food
	// is drawn last to cover the upper edge of the tin.
	const catFood = picture(
		"cat food",
		110,
		110,
		() =>
			box(10, 14, 90, 86, "#b9c3d0", 14) +
			box(10, 28, 90, 56, "#f2b84b") +
			hang(icon("cat-face", 52), 55, 56) +
			oval(55, 16, 45, 11, "#8a5a35"),
	);

	// `haibao`, `mb` and `shetou` are item keys and names of things alike. The poster may be
	// dropped on the fish, the curtain or the penguin, as its `onto` lists all three.
	return {
		row: {
			configId: 4122,
			levelName: "伪人逃亡",
			title: "房东来查房，不许养宠物！\n把它们打扮成房客，再开门",
			time: 120,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [50, -30], width: 660 },
		...itemScene(Level4122, {
			place: bareWall({ wall: "#6b4a38", plain: true }),
			// One inner list for each room, in the order of the numbers given to `pet`. Within a
			// list the background comes first and what must lie in front comes later: the curtain
			// follows the fish so that it can hang before them. The lift is on the right, hence
			// the negated `IN_LIFT.x` for the woman.
			things: () => [
				storeys(
					[
						[
							livingRoom({ only: ["carpet"], wall: "#9fd0cf", plain: true }),
							// He wants no picture over them.
							thing("scratches", clawed).at(-100, 292).with(Triggers),
							thing("", painting({ width: 130, height: 150 }))
								.at(-285, 300)
								.turned(-24),
							pet(1, "cat-face", {
								zhi: { wears: icon("newspaper", 120) },
								mojing: { hat: pulledDown(icon("sunglasses", 130), 107) },
							}),
						],
						[
							study({ only: [] }),
							thing("", windowFrame({ width: 220, view: "trees" })).at(-180, 325),
							paperMotto("只住人类").at(-125, 696),
							wearing(
								pet(2, "dog-face-without-tongue", { guang: { hat: undefined } }, { hat: beard }),
								thing("shetou", tongue).at(8, 60),
							),
						],
						[
							bathroom({ only: ["mat"] }),
							twoLooks("haibao", feast, poster).at(-180, 300),
							twoLooks("mb", bathCurtain(false), bathCurtain(true)).at(-180, 365),
							pet(3, "penguin", { shoutao: { wears: mittens } }),
						],
						[
							dressingRoom({ only: ["mirror"] }),
							pet(4, octopus(false), {
								maozi: { hat: raised(icon("womans-hat", 200), 140) },
								mianSha: { hat: veiled },
								tui_2: { what: octopus(true) },
								scared: { what: octopus(true, true) },
							}),
							thing("tin", catFood).at(50, -238).scaled(0.74),
						],
					],
					"right",
				),
				person(
					"nv",
					"woman-curly-hair",
					{ clothes: "tunic", top: "purple", build: "fat", holds: icon("old-key", 90) },
					{
						idle: posing(
							{ handL: [112, 162], handR: [20, 104], lean: 6, head: 4, legL: -18, legR: 10 },
							{ face: "angry", watches: "left" },
						),
						passes: nod({ thing: null }),
						// Her key stays in sight.
						catches: keeping(rage(), { handR: [30, 112] }),
						eats: eat({ thing: catFood }),
					},
				)
					// She is half out of it already.
					.at(-IN_LIFT.x - 4, IN_LIFT.y)
					.scaled(1.12),
			],
			tray: { columns: 5 },
			items: {
				zhi: { look: "newspaper", says: "喵……今天鱼又涨价了。" },
				mojing: { look: "sunglasses", says: "喵。叫我王总。" },
				men1: { by: "tap", hint: "报纸和墨镜都给猫，再点一下门", says: [["nv", "王总看报呢？您忙！"]] },
				guahudao: { look: "razor", says: "汪！脸上好凉快！" },
				shetou: { by: "tap", says: "哧溜！舌头收好了。" },
				men2: {
					by: "tap",
					hint: "剃须刀给狗，点一下它的舌头，再点门",
					says: [["nv", "小伙子真精神！……怎么闻我？"]],
				},
				shoutao: { look: "gloves", says: "西装我天生就有，就缺手套。" },
				mb: { by: ["right", "left"] },
				haibao: { look: poster, onto: ["haibao", "mb", "ren3"], says: "鱼干挡住！我是球迷，不是鱼迷。" },
				men3: {
					by: "tap",
					hint: "手套和足球海报都给企鹅，再点门",
					says: [["nv", "先生，空调开太低了吧？"]],
				},
				maozi: { look: "womans-hat", says: "帽子一戴，谁看得出我没头发。" },
				zhizhiwang: { look: web, says: "蜘蛛网当面纱！这个叫神秘。" },
				siwa: { look: stockings, says: "丝袜八只……谁有四双一样的？" },
				xie: {
					look: "high-heeled-shoe",
					lands: {
						at: [18, 10],
						size: SIZE,
						on: "ren4",
						part: "body",
						look: heels,
					},
					says: "高跟鞋！两只就够，其他脚装作没来。",
				},
				men4: {
					by: "tap",
					hint: "帽子、蛛网、丝袜、高跟鞋都给章鱼，再点门",
					says: [["nv", "哎哟，章小姐！这手……真会做家务！"]],
				},
			},
			voices: { nv: "woman", ren1: "animal", ren2: "animal", ren3: "animal", ren4: "animal" },
			lines: {
				1: ["nv", "查房！我这儿不许养宠物！"],
				2: ["ren1", "喵？我……我是交房租的。"],
				3: ["ren2", "汪！啊不，您好！"],
				4: ["ren3", "糟了！我晾的点心还挂着呢！"],
				5: ["ren4", "我最讲究，剩下四样全要！"],
				8: ["nv", "都是好房客！……地上谁的猫粮？真香。"],
				9: ["ren4", "她在吃猫粮！她不对劲！快跑！"],
				21: ["nv", "这位先生怎么在舔自己？！"],
				22: ["nv", "这位先生怎么在追尾巴？！"],
				23: ["nv", "这位先生的手……怎么是翅膀？！"],
				25: ["nv", "这位先生，怎么在屋里晾鱼干？！"],
				24: ["nv", "小姐，您怎么有八只手？！"],
				81: ["nv", "这位先生的眼睛……怎么是竖着的？！"],
				82: ["nv", "这位先生的肚皮……怎么要梳毛？！"],
				83: ["nv", "这位先生的胡子……怎么连着耳朵？！"],
				84: ["nv", "这位先生的舌头……怎么不收回去？！"],
				51: ["ren1", "喵！我扮的是大老板，这个不像！"],
				52: ["ren2", "汪！我扮的是精神小伙，这个不像！"],
				53: ["ren3", "我扮的是绅士，用不上这个。"],
				54: ["ren4", "我扮的是淑女，这个不像！"],
				56: ["ren1", "墙不用遮！楼上晾的那个才要命！"],
				57: ["ren3", "这个挡不住！三条鱼，尾巴都露着！"],
				59: ["ren1", "喵！墙不用打扮，打扮我！"],
				58: ["ren1", "喵！剃光了更吓人，遮一遮就行！"],
				61: ["ren1", "喵！这双猫眼还露着呢！"],
				62: ["ren1", "喵！肚皮上的毛还露着呢！"],
				63: ["ren2", "汪！这嘴巴上，毛太多了！"],
				64: ["ren2", "汪！舌头还耷拉在胸口呢！"],
				65: ["ren3", "我的鱼干还没藏好呢！"],
				66: ["ren3", "光着两只手，哪像绅士？"],
				67: ["ren4", "我这脑门，也太亮了！"],
				68: ["ren4", "等等！八只脚还光着呢！"],
				69: ["ren4", "等等！我站着还没门把手高！"],
				70: ["ren4", "等等！脸都叫人看光了！"],
				55: ["nv", "给我干吗？我像宠物吗？！"],
				42: ["ren3", "浴帘下面还露着鱼尾巴！"],
				41: ["ren4", "面纱往哪儿挂？我头上光光的！"],
			},
		}),
	};
});
