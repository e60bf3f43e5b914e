import { Align } from "../../engine";
import { Level4079 } from "../../game/subLevelCode4/Level4079";
import { combined } from "../kit/combined";
import { cry, eat, laugh, portrait, posing, rage, shake, shiver, shock, still, sulk } from "../kit/figures";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { study } from "../kit/places";
import { at, box, disc, line, markup, oval, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { airConditioner, board, painting, remoteControl, table, wardrobe, windowFrame } from "../kit/things";
import { ui } from "../kit/ui";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { moving, person, stages } from "../scene/people";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4079, () => {
	const tube = picture(
		"toothpaste",
		100,
		70,
		() =>
			shape("M6 22L74 10V60L6 48z", "#6cc4f5") +
			box(74, 22, 20, 26, "#ffffff", 5) +
			line("M18 35H58", "#ffffff", 8),
	);
	/** A plate of biscuits on a small table, as one sees it from the front; perhaps with something white on them. */
	const biscuits = (cream: string) =>
		picture(`biscuits ${cream}`, 190, 190, () => {
			const one = (x: number, y: number) =>
				oval(x, y + 5, 29, 13, "#a8683a") +
				oval(x, y, 29, 13, "#e0a565") +
				disc(x - 11, y - 2, 3.5, "#6b3f24") +
				disc(x + 3, y + 4, 3.5, "#6b3f24") +
				disc(x + 12, y - 4, 3.5, "#6b3f24") +
				(cream ? line(`M${x - 15} ${y - 3}q8 -9 15 0t15 0`, cream, 8) : "");
			return (
				at(0, 70, markup(table({ width: 190, height: 120 }))) +
				oval(95, 74, 78, 15, "#c9d1d9") +
				oval(95, 70, 78, 15, "#ffffff") +
				[one(56, 62), one(134, 62), one(95, 66), one(76, 42), one(114, 42)].join("")
			);
		});
	const snack = biscuits("");
	const smeared = biscuits("#d3f1ff");
	const frame = combined(painting({ width: 190, height: 220, motif: "free" }), [
		portrait("woman-student", 150, { hair: "#b06a3c" }),
		0,
		0,
	]);
	const beard = picture("drawn beard", 110, 60, () =>
		line("M55 22Q30 4 6 24M55 22Q80 4 104 24M40 50Q55 60 70 50", "#3a3340", 9),
	);
	const cold = combined(
		airConditioner({ width: 260, height: 120 }),
		[icon("snowflake", 60), -60, -40],
		[icon("snowflake", 60), 60, -40],
	);
	const green = picture(
		{ name: "green ice cream", held: grip(0, 0.3) },
		92,
		110,
		() => shape("M24 50L46 108L68 50z", "#e0a565") + disc(46, 34, 30, "#8fc052") + disc(36, 24, 8, "#c5e39a"),
	);
	const masterpiece = combined(painting({ width: 230, height: 260, motif: "hills" }), [
		icon("sparkles", 60),
		60,
		70,
	]);
	const NOTE = picture(
		"note under a painting",
		224,
		54,
		() => box(2, 4, 220, 50, "#c9b78c", 6) + box(2, 0, 220, 50, "#fff8ea", 6),
	);
	const splash = picture(
		"spilt paint",
		210,
		200,
		() =>
			disc(90, 80, 66, "#9a6be0") +
			disc(150, 120, 36, "#9a6be0") +
			disc(40, 140, 26, "#9a6be0") +
			line("M90 120V190M130 130V176", "#9a6be0", 16),
	);
	const bucketOf = combined(icon("bucket", 110), [
		picture("paint", 60, 20, () => oval(30, 10, 30, 10, "#9a6be0")),
		0,
		28,
	]);
	const marks = (found: number) =>
		picture(`tricks ${found}`, 420, 60, () =>
			Array.from(
				{ length: 7 },
				(_, i) =>
					disc(30 + i * 60, 30, 24, i < found ? "#4fb66a" : "#ffffff") +
					(i < found ? line(`M${19 + i * 60} 30l8 10l14 -18`, "#ffffff", 7) : ""),
			).join(""),
		);
	const parrot = icon("parrot", 150);
	const spicy: typeof eat = (options) => eat({ ...options, face: "crying" });

	/** The only day on which nobody believes her. */
	const TODAY = picture(
		"page of a calendar",
		124,
		144,
		() =>
			box(0, 10, 124, 134, "#fff8ea", 10) +
			box(0, 10, 124, 40, "#e0464d", 10) +
			box(26, 0, 10, 24, "#8d8794", 5) +
			box(88, 0, 10, 24, "#8d8794", 5),
	);

	return {
		row: {
			configId: 4079,
			levelName: "愚人节快乐",
			title: "姐姐说谁也骗不了她！\n准备七个恶作剧",
			time: 120,
			tipType: "E",
		},
		...itemScene(Level4079, {
			place: study({ width: 1650, only: [], plain: true }),
			things: (acts) => [
				thing("window", windowFrame({ width: 230, height: 230 })).at(-28, 305),
				thing("", TODAY)
					.at(-110, 624)
					.holding(
						words("4月", 34, [100, 40], 0xffffff).at(0, 44),
						words("1", 86, [90, 90], ui.text).at(0, -18),
					),
				moving("photo", frame, { idle2: still({ shows: combined(frame, [beard, 0, -32]) }) }).at(-264, 120),
				moving("kt", airConditioner({ width: 260, height: 120 }), { idle2: still({ shows: cold }) }).at(
					248,
					345,
				),
				moving("picture", masterpiece, { idle2: still({ shows: combined(masterpiece, [splash, 0, 0]) }) })
					.at(590, 70)
					.holding(
						// Everybody can see that this one is no joke.
						thing("", NOTE)
							.at(0, -36)
							.holding(words("参赛作品，勿碰！", 25, [200, 40], ui.text).at(0, -2)),
					),
				stages("duiList", 7, marks).with(Align, { top: 130 }),
				thing("closet", wardrobe({ width: 210, height: 350, open: true })).at(-600, 30),
				thing("door", wardrobe({ width: 210, height: 350 })).at(-600, 30),
				moving("cookies", snack, { idle2: still({ shows: smeared }) }).at(-280, -235),
				moving("bird", parrot, { idle2: shake({ shows: parrot }) }).at(296, 66),
				thing("perch", board({ width: 170 })).at(296, 58),
				thing("falling", icon("feather", 110)).at(270, 60).hidden(),
				nearer(
					person(
						"nvyou",
						"woman-student",
						{ clothes: "frock", top: "purple", hair: "#b06a3c" },
						{
							...acts("nvyou"),
							idle: sulk,
							idle2: laugh,
							idle4079_2: eat({ thing: icon("cookie", 120), face: "shocked" }),
							idle4079_4: laugh({ thing: icon("feather", 150) }),
							idle4079_5: shiver,
							idle4079_6: eat({ thing: green, face: "crying" }),
							idle4079_8: shock({ look: { hat: icon("cat", 190) } }),
							idle4079_9: cry,
						},
						{ cat: { hat: icon("cat", 190) } },
					)
						.at(122, -330)
						.scaled(1.22),
					1.16,
				),
				nearer(
					person(
						"meimei",
						"girl",
						{
							build: "small",
							clothes: "overalls",
							top: "yellow",
						},
						{
							idle: posing(
								{ handL: [40, 60], handR: [30, 150], lean: 6, head: -7 },
								{ face: "laughing", watches: "right" },
							),
							idle2: shock(),
						},
					)
						.at(-168, -350)
						.scaled(1.24),
					1.16,
				),
			],
			tray: { columns: 7, cell: 96 },
			onto: "nvyou",
			speaker: "nvyou",
			items: {
				toothpaste: {
					look: tube,
					at: [-600, 0],
					onto: "cookies",
					hint: "衣柜门往左推，里面有支“奶油”",
					says: [
						["nvyou", "薄荷味的饼干？好凉快……"],
						["nvyou", "噗！这是牙膏！"],
					],
				},
				pen: {
					look: "pen",
					onto: "photo",
					plays: rage({ thing: null }),
					hint: "给墙上的照片添点什么",
					says: "谁给我的照片画了胡子？！",
				},
				feather: {
					look: icon("feather", 110),
					at: [270, -360],
					hint: "让猫去找鹦鹉，会掉根羽毛",
					says: [
						["nvyou", "哈哈哈……住手……哈哈哈！"],
						["nvyou", "不许……挠脖子……哈哈！"],
					],
				},
				remote: {
					look: remoteControl(),
					onto: "kt",
					plays: shiver({ thing: null }),
					hint: "空调调到最冷",
					says: "阿嚏！客厅里怎么下雪了？",
				},
				mustard: {
					look: green,
					onto: ["nvyou", "cookies"],
					hint: "绿色的“冰淇淋”，真的是抹茶吗？",
					says: "抹茶味的……咳咳！是芥末！",
				},
				chicken: {
					look: "hot-pepper",
					onto: ["nvyou", "cookies"],
					plays: spicy,
					hint: "两样辣的都请她尝尝",
					says: "水！水！我要喷火了！",
				},
				crayfish: { look: "lobster", onto: ["nvyou", "cookies"], plays: spicy },
				cat: { look: "cat", hint: "猫咪最喜欢高的地方", says: "谁的帽子会打呼噜？！" },
				paint: {
					look: bucketOf,
					at: [420, -330],
					onto: "picture",
					says: [
						["nvyou", "这幅画，我画了三个月……"],
						["nvyou", "玩笑不能拿别人的心血开。"],
					],
				},
				picture: { by: "tap" },
				door: { by: "left" },
				"cat>bird": {},
			},
			voices: { nvyou: "woman", meimei: "girl", bird: "animal" },
			lines: {
				1: ["nvyou", "愚人节？哼，谁也骗不了我！"],
				13: ["nvyou", "算你厉害。作业我帮你写完了。"],
				14: ["nvyou", "——骗你的！愚人节快乐！"],
				17: ["nvyou", "直接塞给我？太假了！"],
				20: ["nvyou", "离我的画远点！我画了三个月！"],
				21: ["meimei", "它要坐得高，还要有人给它暖肚皮！"],
				23: ["meimei", "别泼！这画她画了三个月，不是玩笑！"],
				24: ["nvyou", "这桶颜料，我画画还要用呢！"],
				22: ["nvyou", "不……不辣！再来一样辣的才算！"],
				18: ["bird", "欢迎光临！……猫除外！"],
				15: effect("wind", "4062_23"),
				16: effect("bird", "4079_14"),
			},
		}),
	};
});
