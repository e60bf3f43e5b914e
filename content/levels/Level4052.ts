import { Level4052 } from "../../game/subLevelCode4/Level4052";
import { adore, breathe, cheer, shake, shiver, shock, still, walk } from "../kit/figures";
import { glow } from "../kit/gradients";
import { icon } from "../kit/icons";
import { snowLand } from "../kit/places";
import {
	at,
	box,
	cutTo,
	dark,
	disc,
	drawing,
	hang,
	light,
	line,
	markup,
	oval,
	picture,
	shape,
	times,
} from "../kit/shapes";
import { effect } from "../kit/sounds";
import { board, drape, signboard } from "../kit/things";
import { scarf } from "../kit/things/scarf";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { animal, moving, person } from "../scene/people";
import { bubble, view } from "../scene/stage";
import { area, group, thing } from "../scene/thing";

export default level(Level4052, () => {
	/** Around the water lie stones; where somebody sits in it, there is room between them. */
	const STONES = times(22, (i) => {
		const turn = (i / 22) * 2 * Math.PI - Math.PI / 2;
		const [x, y] = [280 + 244 * Math.cos(turn), 88 + 58 * Math.sin(turn)];
		if (y < 50 && Math.abs(x - 280) < 170) return "";
		const r = 27 + ((i * 7) % 4) * 4;
		const stone = ["#9d938e", "#b0a69f", "#8b827f"][i % 3];
		return (
			oval(x, y + 3, r, r * 0.6, dark(stone, 0.25)) +
			oval(x, y, r, r * 0.55, stone) +
			oval(x - 5, y - 6, r * 0.6, r * 0.2, light(stone, 0.4))
		);
	});
	const water = picture(
		"hot spring",
		560,
		170,
		() =>
			oval(280, 88, 250, 66, "#6fc2dc") +
			oval(280, 80, 226, 50, "#8ad8ea") +
			oval(210, 70, 110, 16, "#c4eff7") +
			oval(370, 104, 70, 9, "#b5e8f3") +
			STONES,
	);

	/** The nearer half lies before whoever sits in it, up to his waist. */
	const before = picture(
		"nearer half of the spring",
		560,
		170,
		() => cutTo(0, 84, 560, 86, at(0, -84, markup(water))) + line("M146 84Q224 100 302 84", "#e4f8fd", 6),
	);

	/** Planks under a roof full of snow, with a doorway and a window. */
	const bathhouse = picture(
		"bathhouse",
		520,
		560,
		() =>
			box(20, 60, 480, 500, "#b98253") +
			times(7, (i) => line(`M20 ${124 + i * 62}H500`, "#9c6a3f", 5)) +
			box(45, 300, 150, 260, "#5a3a22", 8) +
			box(312, 108, 176, 186, "#6b4528", 8) +
			box(324, 120, 152, 162, "#cfe9f5", 4) +
			hang(icon("camera-with-flash", 120), 400, 207) +
			box(0, 30, 520, 56, "#7b4d2b", 12) +
			box(0, 8, 520, 44, "#ffffff", 22),
	);

	/** What falls out of a cloud at once. */
	const snow = picture(
		"heap of snow",
		130,
		116,
		() =>
			shape("M4 66Q8 34 38 32Q50 4 74 14Q96 6 102 34Q126 38 126 66Q64 78 4 66z", "#ffffff") +
			oval(52, 46, 20, 7, "#d9ebf7"),
	);
	/** It thins out as it rises. */
	const steam = picture({ name: "steam", flies: true }, 440, 300, () =>
		(
			[
				[90, 236, 90, 60],
				[220, 240, 170, 58],
				[350, 236, 90, 60],
				[160, 180, 130, 76],
				[290, 160, 130, 84],
				[220, 110, 130, 84],
				[300, 70, 100, 66],
			] as const
		)
			.map(([x, y, wide, high]) => glow(x, y, wide, high, "#ffffff", 0.5))
			.join(""),
	);

	/** The hill that they come down. */
	const slope = picture("snowy slope", 560, 480, () =>
		shape("M0 480Q0 330 40 240T180 0H560V480z", "#ffffff"),
	);

	/** Folded on the head, as one waits for a hot spring. */
	const towel = (isBlue: boolean) =>
		picture(
			`folded towel ${isBlue}`,
			120,
			44,
			() =>
				box(4, 0, 112, 24, isBlue ? "#6fb1e8" : "#ffffff", 10) +
				box(0, 18, 120, 24, isBlue ? "#4f8fd0" : "#efe6da", 10) +
				box(84, 18, 12, 24, "#e8505b"),
		);
	/** What trails behind it is below the water; whoever bathes has closed eyes. */
	const seated = (bathes: boolean) =>
		drawing(`monkey without a tail ${bathes}`, 250, 250, () => {
			const body = markup(icon("monkey", 250)).replace(/<path[^>]*M20\.1 27\.7c[^>]*>/, "");
			const lid = (x: number) => oval(x, 72, 12, 13, "#eab194") + line(`M${x - 9} 72q9 9 18 0`, "#2b2531", 4);
			return bathes ? body + lid(64) + lid(92) : body;
		});

	/** They keep the fire off the snow. */
	const LOGS = picture(
		"logs",
		170,
		56,
		() =>
			line("M24 16L146 42", "#6d4327", 22) +
			line("M146 16L24 42", "#8a5a35", 22) +
			disc(24, 42, 11, "#e0b07a") +
			disc(146, 42, 11, "#e0b07a"),
	);

	/** Up the slope they sit by turns to the left and to the right, so that nobody hides the next one's face. */
	const zigzag = (n: number) => (n % 2 ? -35 : 35);

	return {
		row: {
			configId: 4052,
			levelName: "温泉被猴子占了",
			title: "后面还有九只！\n想办法让它们快点洗完",
			time: 150,
			tipType: "E",
		},
		card: { at: [20, -80], width: 730 },
		...itemScene(Level4052, {
			place: snowLand({ only: ["trees"] }),
			things: () => [
				banner("猴子优先", 0, 680, "#7a4fa8"),
				thing("", bathhouse).at(-125, 150),
				thing("", signboard({ width: 230, height: 96, style: "wall" }))
					.at(-240, 345)
					.holding(thing("", icon("hot-springs", 76))),
				thing("menlian", drape({ width: 164, height: 264, color: "#6f8fc4" })).at(-267, 2),
				thing("chuanglian", drape({ width: 190, height: 196, color: "#e58f6b", rod: "#9c6d45" }))
					.anchor(0.5, 1)
					.at(15, 324),
				thing("", board({ width: 130 })).at(-150, 176),
				moving("daojishi", icon("hourglass-not-done", 110), {
					idle: still(),
					idle2: shake({ length: 0.3 }),
				}).at(-150, 182),
				thing("", slope).at(392, 60),
				thing("pentou", icon("cloud-with-snow", 170)).at(215, 400),
				thing("", steam).at(-110, -30).faded(190),
				thing("zhengqi", steam).at(-60, -70).hidden(),
				group(
					"xiongqun",
					Array.from({ length: 8 }, (_, i) => 9 - i).map((n) =>
						animal(`xiong${n}`, "polar-bear", { size: 250 }, { idle: cheer() })
							.at(128 + n * 21 + zigzag(n), -175 + n * 44)
							.scaled(0.48 - n * 0.013),
					),
				).hidden(),
				thing("", water).at(-92, -215).inSight(),
				Array.from({ length: 10 }, (_, i) => 10 - i).map((n) =>
					animal(
						`hou${n}`,
						"monkey",
						{
							size: 250,
							head: -0.12,
							hat: n % 3 === 1 ? undefined : towel(n % 3 === 0),
							mirrored: n % 4 === 2,
						},
						{ idle: breathe({ shows: seated(n === 1) }), shuohua: shock(), zou: walk() },
						{ xue: { hat: snow } },
					)
						.at(n === 1 ? -150 : 118 + n * 20 - zigzag(n), n === 1 ? -304 : -175 + n * 41)
						.scaled(n === 1 ? 1.36 : 0.56 - n * 0.018),
				),
				animal("xiong", "polar-bear", { size: 260 }, { idle: cheer() }).at(105, -238).hidden(),
				person(
					"daye",
					"old-man",
					{ clothes: "trunks", top: "red", wears: scarf() },
					{ idle: shiver(), "4052_12": adore() },
				)
					.at(278, -358)
					.scaled(0.9),
				thing("shui", before).at(-92, -215),
				area("chi", -92, -140, 420, 310),
				thing("", LOGS).at(-255, -364),
				thing("jiareqi", icon("fire", 120)).at(-255, -315),
				view("biao", "guiling", icon("keycap-10", 230), "归零"),
			],
			tray: { columns: 5, cell: 98 },
			onto: "chi",
			speaker: "hou",
			bubbles: [bubble("hou", -150, 40)],
			items: {
				menlian: { by: "tap", hint: "门帘掀开，风就进来了", says: "谁没关门？！屁股冷！" },
				feizao: {
					look: "soap",
					lands: { at: [-245, -205], size: 80 },
					hint: "滑溜溜的",
					says: "哎哟！滑出去了——！",
				},
				chuanglian: { by: "up", hint: "帘子往上拉", says: "外面有人拍照？！我没穿衣服！" },
				pentou: { by: "tap", hint: "来点雪", says: "雪掉脖子里了！我走我走！" },
				hedgehog: {
					look: "hedgehog",
					lands: { at: [96, -256], size: 84 },
					hint: "搓澡，要有点劲儿的",
					says: "搓得真干净！毛呢？我的毛呢？",
				},
				douzi: {
					look: "beans",
					lands: { at: [24, -190], size: 100, look: "bubbles" },
					hint: "吃多了会……冒泡",
					says: "不是我！是温泉自己冒的泡！",
				},
				daojishi: { by: "tap" },
				guiling: {
					by: "tap",
					hint: "架子上的沙漏还剩十分钟？让它归零",
					says: "到钟了？加钟多少钱？……拜拜。",
				},
				niunai: {
					look: "glass-of-milk",
					lands: { at: [-165, -255], size: 90 },
					hint: "洗完澡来一瓶",
					says: "泡完喝牛奶，完美！该回家了。",
				},
				jiareqi: { by: "tap", hint: "火再旺一点", says: "烫烫烫！我又不是火锅！" },
				xijiejing: {
					look: "lotion-bottle",
					lands: { at: [-60, -165], size: 190, look: "bubbles" },
					hint: "最后一只最赖皮，用泡泡",
					says: "泡泡太多了，找不到自己了！",
				},
			},
			voices: { hou: "animal", daye: "oldMan", xiong: "monster" },
			lines: {
				1: ["daye", "前面……\n还有十只猴？！"],
				12: ["daye", "啊……舒服。终于轮到我了。"],
				13: ["xiong", "大爷，往里坐坐，我们三十个。"],
				14: ["daye", "泡泡留到最后一只，它最赖皮。"],
				20: effect("wind", "4052_snow"),
				21: effect("bubble", "4052_beans"),
			},
		}),
	};
});
