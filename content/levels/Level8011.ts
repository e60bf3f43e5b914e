import { Level8011 } from "../../game/subLevelCode8/Level8011";
import { combined } from "../kit/combined";
import { breathe, phone, posing, rage, shake, shiver, sleep, talk, work } from "../kit/figures";
import { glow, lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { room } from "../kit/places";
import { box, cutTo, disc, drawing, faint, line, oval, picture, resized, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { door, sofa, stove, table } from "../kit/things";
import { pill } from "../kit/ui";
import { level } from "../level";
import { moods, moving, person } from "../scene/people";
import { largeBubbles } from "../scene/replies";
import { replyScene } from "../scene/replyScene";
import { bubble } from "../scene/stage";
import { higher } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { taps } from "../scene/toolkit";
import { buttonWords } from "../scene/words";

export default level(Level8011, () => {
	const soot = overHead(
		picture(
			"soot from the kitchen",
			190,
			190,
			() =>
				shape(
					"M22 78Q20 44 34 34L18 4L56 20L66 -14L92 12L118 -16L126 18L166 2L152 34Q170 46 168 78Q150 48 124 54Q96 40 70 54Q42 48 22 78z",
					"#2b2630",
				) +
				line("M44 36L34 18M72 26L72 4M108 26L116 2M138 36L152 16", "#5a5060", 4) +
				faint(
					0.62,
					shape(
						"M22 132Q34 118 52 128Q62 142 46 150Q26 154 22 132zM134 122Q152 110 166 124Q170 142 150 142Q132 138 134 122zM98 84Q112 76 126 86Q122 98 108 94z",
						"#2b2430",
					),
				),
		),
	);
	const choice = (name: string, text: string, opens: string, x: number) =>
		taps(thing(name, pill(300, 96)), Level8011, "decide6", opens)
			.at(x, -330)
			.hidden()
			.holding(buttonWords(text, 44, [260, 60]).at(0, 4));
	/** Soot where the pan has blown up: thick in the middle, with splashes all round. On the floor it lies flat. */
	const blot = (name: string, x: number, y: number, width: number, flat = 1) =>
		thing(
			name,
			drawing({ name: `soot ${width}`, flat: true }, width, width * flat, () => {
				const high = width * flat;
				const splat = (far: number, seen: number) => {
					const at = (i: number, share: number) =>
						`${width * (0.5 + Math.cos(i * 0.4) * share)} ${high * (0.5 + Math.sin(i * 0.4) * share)}`;
					const edge = times(
						8,
						(i) => `Q${at(2 * i + 1, far * (i % 3 ? 1 : 1.16))} ${at(2 * i + 2, far * 0.72)}`,
					);
					return faint(seen, shape(`M${at(0, far * 0.72)}${edge}z`, "#2b2428"));
				};
				return (
					splat(0.46, 0.3) +
					splat(0.37, 0.8) +
					times(11, (i) => {
						const [way, far] = [i * 2.4, 0.36 + (i % 3) * 0.05];
						const size = 3 + ((i * 5) % 4) * 1.6;
						return oval(
							width * (0.5 + Math.cos(way) * far),
							high * (0.5 + Math.sin(way) * far),
							size,
							size * Math.max(0.5, flat),
							"#2b2428",
						);
					})
				);
			}),
		).at(x, y);
	/** A telephone sticks in it, and can be pulled out. */
	const pocket = picture(
		"pocket of an apron",
		110,
		80,
		() => box(4, 2, 102, 76, "#ffe9c9", 12) + line("M14 14H96", "#d9a86a", 5),
	);
	/** All that he wanted was to fry it. */
	const egg = picture(
		"fried egg",
		150,
		170,
		() =>
			shape(
				"M14 92Q10 62 40 64Q60 46 88 58Q124 50 136 82Q146 106 126 114Q122 124 122 146Q114 160 106 146Q106 128 96 126Q88 130 88 138Q80 148 74 138Q74 126 62 126Q52 130 50 156Q40 168 34 154Q36 128 26 116Q14 110 14 92z",
				"#ffffff",
			) +
			disc(76, 90, 25, "#f4a51e") +
			disc(76, 87, 24, "#ffc02e") +
			oval(68, 78, 8, 5, "#ffe79a"),
	);
	/** What is left of the pan. */
	const burntPan = picture(
		"burnt pan",
		170,
		70,
		() =>
			line("M108 34L164 14", "#5a3a2c", 12) +
			shape("M2 26H120L104 60H18z", "#2b2630") +
			oval(61, 26, 59, 12, "#4a4048") +
			oval(61, 28, 44, 7, "#1f1b24"),
	);
	const meal = () =>
		group(
			"4064_14",
			thing("", table({ width: 330, height: 150, cloth: "#ff9f8f" })).at(10, -185),
			(["pot-of-food", "poultry-leg", "dumpling", "fish"] as const).map((dish, i) =>
				thing("", icon(dish, 76)).at(-104 + i * 76, -92),
			),
		);
	const pane = drawing(
		"frosted pane of the door",
		136,
		150,
		() =>
			box(0, 0, 136, 150, "#8a4630", 10) +
			box(9, 9, 118, 132, "#ffe6b0", 6) +
			faint(0.5, line("M22 130L58 20M42 134L74 34", "#ffffff", 6)),
	);
	/** One sees through it who knocks. */
	const caller = drawing("who stands behind the pane", 136, 150, () =>
		cutTo(
			9,
			9,
			118,
			132,
			faint(
				0.78,
				disc(52, 17, 15, "#5a3050") +
					oval(52, 54, 31, 33, "#5a3050") +
					shape("M2 134Q6 88 52 86T104 134z", "#5a3050") +
					line("M84 118L102 82", "#5a3050", 17) +
					disc(102, 68, 15, "#5a3050"),
			),
		),
	);
	const doorway = { width: 290, height: 570, color: "#c0643c" };

	/** A broom in one hand, and his head in the other one. */
	const PANICS = { handL: [103, 20], handR: [72, 196], lean: -3, head: -4 } as const;

	/** Thick smoke: round heaps, lit from the upper left, with a last glow of the fire in it. */
	const cloud = (name: string, width: number, height: number, seed: number) =>
		drawing({ name, flies: true }, width, height, () => {
			const heaps = [0, 1, 2, 3, 4, 5, 6, 7].map((i) => {
				const way = (i + seed) * 0.785;
				const size = Math.min(width, height) * (0.2 + ((i * seed) % 3) * 0.035);
				return {
					x: width / 2 + Math.cos(way) * (width / 2 - size),
					y: height / 2 + Math.sin(way) * (height / 2 - size),
					size,
				};
			});
			const layer = (share: number, aside: number, color: string) =>
				oval(
					width / 2 - aside,
					height / 2 - aside,
					(width / 2) * share * 0.8,
					(height / 2) * share * 0.8,
					color,
				) + heaps.map(({ x, y, size }) => disc(x - aside, y - aside, size * share, color)).join("");
			return (
				layer(1, 0, "#5b5560") +
				lit("#77717c", (fill) => layer(0.93, 5, fill)) +
				heaps
					.map(({ x, y, size }) =>
						glow(x - size * 0.3, y - size * 0.35, size * 0.8, size * 0.7, "#b3adb8", 0.36),
					)
					.join("")
			);
		});

	return {
		row: {
			configId: 8011,
			levelName: "丈母娘来了",
			title: "厨房炸了，丈母娘在敲门！\n把她支开，赶紧打扫",
			time: 0,
			tipType: "E",
			lists: ["对话选择", "绝处逢生"],
		},
		...replyScene(Level8011, {
			place: room({ wall: "#cfe8ec", floor: "#d0a06c", plain: true }),
			things: [
				// It all began in the pan, and goes up from there.
				thing("mess2", cloud("upper smoke", 360, 330, 7)).at(-215, 440),
				thing("mess1", cloud("smoke of the pan", 330, 330, 2)).at(-262, 210),
				thing("mess5", cloud("rest of the smoke", 170, 130, 5)).at(-292, 110),
				thing("", stove({ width: 200, height: 220 })).at(-280, -30),
				thing("mess6", burntPan).at(-284, 98),
				blot("mess3", 30, -185, 210, 0.4),
				blot("mess4", -270, -195, 220, 0.4),
				moving("men", combined(door(doorway), [resized(pane, 1.7), 0, 130]), {
					qiaomen: shake({ length: 0.8 }),
				}).at(222, -140),
				thing("outside", resized(caller, 1.7)).at(222, 275),
				thing("dakaimen", door({ ...doorway, open: true }))
					.at(222, 145)
					.hidden(),
				person(
					"nvSpine",
					"old-woman",
					{
						clothes: "tunic",
						top: "purple",
						pattern: "flowers",
					},
					{ idle: breathe, say: talk, rages: rage },
					{ ...moods("angry"), winner: { wears: icon("1st-place-medal", 90) } },
				)
					.at(250, -215)
					.scaled(1.12)
					.hidden(),
				// She has slept through it all, and is seen when she is needed.
				group(
					"wife",
					thing("", sofa({ width: 270, height: 260, color: "#e8a04a", cushion: "#fff1cf" })).at(0, -48),
					person(
						"shiyou",
						"woman",
						{ clothes: "tshirt", top: "mint", pose: "sits" },
						{ idle: sleep, say: talk, idle2: phone({ length: 2 }) },
					)
						.at(0, -196)
						.scaled(0.96),
				).hidden(),
				person(
					"role2",
					"man",
					{ clothes: "apron", top: "red", hat: soot, holds: icon("broom", 120), holdsIn: "left" },
					{
						idle: posing(PANICS, { face: "alarmed", watches: "right" }),
						say: posing(PANICS, { face: "alarmed", watches: "right", talks: true }),
						sweeps: work({ length: 1.4, side: "left" }),
						"8011_41": shiver,
						happy: posing({ handL: [70, 40], handR: [16, 104] }, { face: "tired" }),
					},
					{ clean: { hat: undefined, holds: undefined } },
				)
					.at(-62, -215)
					.scaled(1.2),
				meal().hidden(),
				higher(thing("egg", egg).at(-24, 420).inSight(), 150),
				thing("pocket", pocket).at(-212, -74).above(1).hidden(),
				choice("kaimen", "开门", "1", -170),
				choice("bukaimen", "不开门", "", 170),
			],
			bubbles: [bubble("nvSpine", 240, 420, largeBubbles)],
			uses: {
				shouji_2: { look: icon("mobile-phone", 110), at: [-212, -26], onto: "shiyou", hidden: true },
				shiyou: {},
			},
			voices: { nvSpine: "oldWoman", role2: "man", shiyou: "woman" },
			asks: "nvSpine",
			replies: "role2",
			rounds: [
				{
					ask: "咚咚咚！女婿，妈来看你们啦！",
					replies: [
						["家里没人", "家里没人！"],
						["楼下在抽奖", "妈！楼下抽奖，头奖是洗衣机！"],
						["厨房刚炸了", "等一下！厨房刚炸了！"],
					],
					hint: "什么事，能让妈妈们跑起来？",
				},
				{
					ask: "抽到一包盐！开门吧！",
					replies: [
						["三楼在吵架", "嘘——三楼在吵架，可精彩了！"],
						["您踹一脚", "门坏了，您使劲踹一脚！"],
						["先在门口睡会儿", "您走累了，先在门口睡会儿？"],
					],
					hint: "有热闹，谁不爱看？",
				},
				{
					ask: "吵完了，为了一只猫！开门！",
					replies: [
						["我还没起床", "妈，我还没起床，才下午三点。"],
						["您猜猜密码", "您猜猜密码！猜中有奖！"],
						["广场舞缺领舞", "妈，广场舞缺个领舞的！"],
					],
					hint: "每天晚上，广场上在干什么？",
				},
				{
					ask: "跳了八首！饿了，开门！",
					replies: [
						["锅已经飞了", "我们也饿，可锅已经飞了。"],
						["离第一只差一百步", "妈，您今天步数第二，差一百步！"],
						["您吃过再来", "那您吃过了再来！"],
					],
					hint: "她可不愿意当第二名",
				},
				{
					ask: "我第一了！这回该开门了吧？",
					replies: [
						["张阿姨夸她女婿", "张阿姨在楼下，说她女婿最能干！"],
						["再跑一圈吧", "不够稳，再跑一圈吧！"],
						["我变黑了，您别怕", "妈，我变黑了，您别怕。"],
					],
					hint: "谁的女婿最能干？这事得争一争",
				},
				{
					ask: "吵赢了！开门，我要吃你做的饭！",
					replies: [],
					hint: "都别选！口袋里露出了什么？谁该醒醒帮忙了？",
				},
			],
			lines: {
				41: ["nvSpine", "这……这是家，还是煤矿？！"],
				42: ["nvSpine", "饭呢？！你就让妈吃空气？！"],
				51: ["role2", "她跑下楼了！快擦墙！"],
				52: ["role2", "她趴在三楼听呢！快擦！"],
				53: ["role2", "音乐响了！快拖地！"],
				54: ["role2", "她在楼下转圈！再快点！"],
				55: ["role2", "她去吵架了！擦完了！……可是饭呢？"],
				28: ["role2", "咳咳……我只想给老婆煎个蛋……"],
				29: ["role2", "妈……您请进……"],
				30: ["nvSpine", "不开？我自己有钥匙！"],
				31: ["nvSpine", "一桌子菜！都是你做的？"],
				32: ["shiyou", "喂？楼下饭馆吗？一桌菜，要快！"],
				33: ["role2", "是……是我亲手……递的手机。"],
				34: ["role2", "开也完，不开也完……谁来救救我？"],
				1001: effect("knock", "8011_knock"),
				1002: effect("brush", "8011_sweep"),
				1003: effect("boom", "8011_door"),
			},
		}),
	};
});
