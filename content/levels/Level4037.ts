import type { Picture } from "../../engine";
import { Level4037 } from "../../game/subLevelCode4/Level4037";
import { adore, breathe, change, cry, posing, push, shake, sulk, watching } from "../kit/figures";
import { across } from "../kit/gradients";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { FLOOR_Y, floorOf, room, WALL_Y, wallOf } from "../kit/places";
import {
	at,
	box,
	disc,
	faint,
	hang,
	markup,
	oval,
	picture,
	shape,
	stand,
	line as stroke,
} from "../kit/shapes";
import { effect } from "../kit/sounds";
import {
	airConditioner,
	brickWall,
	cord,
	cupboard,
	door,
	fridge,
	lamp,
	sofa,
	table,
	toilet,
} from "../kit/things";
import { banknotes } from "../kit/things/banknote";
import { worn } from "../kit/worn";
import { level, line } from "../level";
import { on } from "../scene/landing";
import { paperMotto } from "../scene/motto";
import { moving, person, uneasy } from "../scene/people";
import { bubble, mapScene } from "../scene/stage";
import { area, type Thing, thing } from "../scene/thing";

export default level(Level4037, () => {
	/** The same thing twice on the same place: shabby, and hidden beneath it the new one. */
	function renewed(name: string, x: number, foot: number, old: Picture, next: Picture, scale = 1): Thing[] {
		return [
			thing(name, worn(old))
				.at(x, foot + (old.height * scale) / 2)
				.scaled(scale),
			thing(`${name}1`, next)
				.at(x, foot + (next.height * scale) / 2)
				.scaled(scale)
				.hidden(),
		];
	}

	const fresh = room({ plain: true, ownLamp: true, seed: 6, wall: "#ffd3e0", floor: "#e8a860" });
	const rich = { clothes: "gown", top: "pink", bottom: "rosy", trim: "gold" } as const;
	const pretty = { hair: "#7a3fb0", hat: icon("crown", 110) } as const;

	/** She has not got round to her face yet: the curlers are still in, and there is soot from the stove. */
	const untidy = overHead(
		picture(
			"curlers and soot",
			150,
			170,
			() =>
				[
					[38, 34, -24],
					[75, 20, 0],
					[112, 34, 24],
				]
					.map(([x, y, turn]) =>
						at(
							x,
							y,
							box(-19, -13, 38, 26, "#d9618f", 11) +
								box(-17, -12, 34, 20, "#ff9dc0", 9) +
								stroke("M-8 -11V9M0 -11V9M8 -11V9", "#d9618f", 3),
							1,
							turn,
						),
					)
					.join("") + faint(0.5, oval(40, 118, 15, 9, "#5b4a48") + oval(112, 124, 12, 8, "#5b4a48")),
		),
	);

	/** Of the same stone as the wall. */
	const BRICKS = { width: 300, height: 500, color: "#e6c79c", joint: "#cfab80" } as const;
	const entrance = { width: 256, height: 470, color: "#a9683c" };

	const SPLINTERS =
		"M38 40L84 62L96 14L136 48L172 4L190 46L232 22L226 74L252 96L222 126L246 172L200 172L184 214L142 186L96 218L88 172L34 176L62 130L18 98L56 84z";
	/** He has been knocking for so long that he is half inside. */
	const burst = picture("debt collector through the door", 400, 400, () =>
		[
			at(
				0,
				150,
				shape(SPLINTERS, "#f2c48c") +
					at(6, 6, shape(SPLINTERS, "#35202c"), 0.95) +
					// Below his hat there is little else than anger.
					oval(136, 124, 66, 58, "#f6c49c") +
					shape("M66 96Q70 40 136 38T206 96Q136 78 66 96z", "#45408f") +
					shape("M34 108Q136 52 238 108Q136 94 34 108z", "#2f2a6b") +
					[106, 164].map((x) => oval(x, 120, 18, 17, "#ffffff") + disc(x + 5, 122, 8, "#2a1a20")).join("") +
					stroke("M82 98L124 112M190 98L148 112", "#2a1a20", 13) +
					box(102, 146, 68, 26, "#7a1c2c", 10) +
					box(106, 146, 60, 9, "#ffffff", 3) +
					stroke("M126 146V155M146 146V155", "#d5cdd4", 3),
			),
			// His fist has found a way of its own.
			at(
				-64,
				-146,
				shape(
					"M208 196L256 168L276 196L318 186L308 226L336 250L300 262L286 296L250 270L206 286L218 244L190 222z",
					"#f2c48c",
				) +
					shape(
						"M222 202L258 180L274 206L306 198L300 228L320 248L292 256L280 282L254 260L220 272L228 244L206 224z",
						"#35202c",
					) +
					// Out of the dark behind the door.
					across(
						[
							[0, "#35202c"],
							[0.5, "#4a4f63"],
						],
						(fill) => box(226, 205, 124, 58, fill, 12),
					) +
					box(344, 202, 20, 64, "#ffffff", 5) +
					// Its edge is seen before a wall of nearly the same colour.
					box(356, 190, 82, 88, "#c98258", 31) +
					box(360, 194, 74, 80, "#f6c49c", 28) +
					stroke("M390 214H432M390 234H434M390 254H430", "#d9976c", 5),
			),
		].join(""),
	);
	const watched = picture(
		"door that gives way",
		2 * entrance.width,
		entrance.height,
		() => at(entrance.width / 2, 0, markup(door(entrance))) + hang(burst, 306, 166),
	);

	/** Whatever doesn't fit in stands on it. */
	const shoeCabinet = (color: string) =>
		picture(
			`shoe cabinet ${color}`,
			206,
			240,
			() =>
				stand(cupboard({ width: 206, height: 190, color }), 103, 240) +
				hang(icon("running-shoe", 68), 50, 25) +
				hang(icon("high-heeled-shoe", 62), 122, 25),
		);

	/** All their money: two rows of wads in an open suitcase. */
	const notes = Array.from({ length: 12 }, (_, i) =>
		thing(`jinqian${i + 1}`, banknotes()).at(-250 + (i % 6) * 100, i < 6 ? 26 : -18),
	);
	const suitcase = picture(
		"open suitcase",
		640,
		176,
		() =>
			shape("M34 4H606L634 44H6z", "#7a4a2e") +
			shape("M50 10H590L612 40H28z", "#d9bb82") +
			box(60, 22, 520, 4, "#b8935a") +
			box(0, 36, 640, 140, "#7a4a2e", 22) +
			box(14, 48, 612, 114, "#f0d9a8", 14) +
			box(14, 48, 612, 26, "#d9bb82", 12) +
			[0, 596].map((x) => box(x, 36, 44, 30, "#f0b93f", 10)).join(""),
	);

	return {
		row: {
			configId: 4037,
			levelName: "上门要债",
			title: "要债的堵在门口！\n手里这点钱，先花在哪儿？",
			time: 120,
			tipType: "E",
			lists: ["变身改造"],
		},
		clips: [effect("knock", "2003_18")],
		scene: mapScene({
			// The face in the door must be seen beside them.
			isFixed: true,
			place: room({ plain: true, seed: 6, wall: "#ffe3ba", floor: "#b98a60", ownLamp: true }),
			things: [
				paperMotto("明天一定还", -23),
				thing("4qiang", wallOf(fresh)).at(0, WALL_Y).hidden(),
				thing("3di", floorOf(fresh)).at(0, FLOOR_Y).hidden(),
				// Whoever stands before a place is meant rather than that.
				area("qiangRect", 0, 600, 750, 1100),
				// Down to the notes: one that is put back must not buy a floor.
				area("diRect", -160, -290, 480, 150),
				thing("", brickWall(BRICKS)).at(-225, 120),
				thing("", door({ ...entrance, open: true })).at(-225, 105),
				person("zhaizhu", "man-detective", { clothes: "suit", top: "black" }, { idle: sulk, amazed: adore })
					.at(-225, -130)
					.scaled(1.04),
				thing("qiang", brickWall(BRICKS)).at(-225, 120),
				moving("12door", watched, { idle4037_12: shake }).at(-225, -130),
				// Down to the shoe cabinet before it: whoever pays for that hasn't paid him.
				area("menRect", -225, 165, 256, 350),
				// What he says over his face is another thing than over the door.
				area("doorRect", -238, 105, 120, 170),
				area("quanRect", -75, 286, 160, 100),
				thing("", cord()).at(30, 795),
				renewed(
					"10diaodeng",
					30,
					380,
					lamp({ style: "hanging", height: 170 }),
					lamp({ style: "hanging", height: 170, on: true }),
				),
				renewed("16kongtiao", 235, 400, airConditioner(), airConditioner({ color: "#bfe9ff" })),
				renewed(
					"14bingxiang",
					306,
					-130,
					fridge({ width: 136, height: 300, color: "#7fa79a" }),
					fridge({ width: 136, height: 300 }),
				),
				renewed(
					"8shafa",
					262,
					-142,
					sofa({ width: 270, height: 170, color: "#7c4c5c" }),
					sofa({ width: 270, height: 170, color: "#ff7aa5" }),
				),
				renewed("9cesuo", 326, -222, toilet(), toilet({ open: true }), 0.72),
				renewed("6xiegui", -262, -250, shoeCabinet("#8a5f86"), shoeCabinet("#8fd0ff")),
				area("bingXiangRect", 306, 105, 136, 140),
				area("xieGuiRect", -262, -130, 206, 240),
				area("maTongRect", 326, -125, 100, 180),
				moving("wushui", icon("sparkles", 90), { idle: shake }).at(326, -130).hidden(),
				uneasy(
					person(
						"nan",
						"man",
						{ clothes: "shirt", top: "orange", bottom: "brown" },
						{
							idle: posing(
								{ handL: [128, 96], handR: [96, 60], lean: 17, head: -8, crouch: 14, legR: -14 },
								{ face: "desperate", watches: "left", carries: true },
							),
							idle1: breathe({ face: "happy" }),
							broke: cry,
						},
					)
						.at(14, -322)
						.scaled(1.28),
				),
				person(
					"nv",
					"woman",
					{ clothes: "apron", top: "teal", bottom: "brown", hat: untidy },
					{
						idle: watching("left", push({ side: "left", face: "desperate" })),
						idle4037_5_1: breathe({ look: rich, face: "sad" }),
						idle4037_11: breathe({ look: pretty, face: "happy" }),
						idle4037_5_2: breathe({ look: { ...rich, ...pretty }, face: "happy" }),
					},
				)
					.at(138, -324)
					.scaled(1.24),
				renewed(
					"7canzhuo",
					276,
					-384,
					table({ width: 200, height: 104, color: "#b0703f" }),
					table({ width: 200, height: 104, cloth: "#ff8f7a" }),
				),
				// The cushion beside her elbow, which isn't she.
				area("sofaRect", 246, -104, 64, 250),
				// His head leans far out of his place, before the door.
				on("nan", area("nanRect", -130, 55, 140, 240)),
				on("nv", area("bodyRect", 130, -170, 150, 250)),
				on("nv", area("lianRect", 62, 46, 216, 200)),
				thing("suitcase", suitcase).at(0, -449),
				thing("qian").at(0, -484).holding(notes),
				moving("bianshen", icon("sparkles", 120), { bianshen: change({ length: 0.7 }) }).hidden(),
			],
			bubbles: [bubble("men", -225, 350), "nan", "nv"],
		}),
		hints: [
			"钞票给黑地板，铺新的",
			"钞票给空白的墙，贴墙纸",
			"钞票给女主人的围裙，换新裙",
			"钞票给门边的鞋柜，它快塌了",
			"钞票给右下角的桌子，它腿抖",
			"钞票给右边的沙发",
			"钞票给右边的马桶，它也要面子",
			"钞票给头顶的吊灯",
			"钞票给女主人的脸，抹点面霜",
			"钞票给右边的冰箱",
			"钞票给墙上的空调",
			"最后一张钞票，给门外要债的",
		],
		speech: [
			line(1, "men", "开门！今天必须还钱！", "oldMan"),
			line(2, "nv", "别慌！钱只有十二张，让我想想……", "woman"),
			line(3, "nv", "新裙子！欠债也要欠得漂亮！", "woman"),
			line(4, "nan", "鞋柜一换，拖鞋都自己排队了。", "man"),
			line(5, "nv", "有了新餐桌，泡面也是大餐！", "woman"),
			line(6, "nan", "智能马桶！它刚跟我说早上好！", "man"),
			line(7, "nan", "灯亮了！原来咱家有这么大？", "man"),
			line(8, "nv", "一抹年轻十八岁，身份证得重拍！", "woman"),
			line(9, "nan", "冰箱太新，剩菜都不好意思住。", "man"),
			line(10, "nv", "空调一开，讨债的都不想走了。", "woman"),
			line(11, "men", "钱归我了！装修？下辈子再说吧！", "oldMan"),
			line(12, "men", "这么气派？！……能借我点钱吗？", "oldMan"),
			line(13, "nan", "我天生丽质，不用花钱！", "man"),
			line(17, "nan", "刚换新的！再换又旧了。", "man"),
			line(18, "nv", "再美下去，镜子该收费了！", "woman"),
			line(19, "nv", "给他？那咱家就没钱了！", "woman"),
			line(20, "nv", "修门？修好了他更不走！", "woman"),
			line(14, "nan", "地板亮得能照镜子，让我先帅一会儿。", "man"),
			line(15, "nv", "墙纸一贴，旧墙年轻三十岁！", "woman"),
			line(16, "nv", "新沙发！谁也别坐，让它多新一会儿！", "woman"),
		],
	};
});
