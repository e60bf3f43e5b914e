import type { MotionData, SkeletonData } from "../../engine";
import { Button, call } from "../../engine";
import { Level6003 } from "../../game/subLevelCode6/Level6003";
import { effect, jumpIn, resting } from "../kit/effect";
import {
	ail,
	breathe,
	cheer,
	cry,
	dance,
	drink,
	type HeadName,
	hit,
	type Look,
	type Motion,
	nod,
	point,
	posing,
	run,
	shakeHead,
	sneak,
	sulk,
	sweat,
	think,
	wave,
	work,
} from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { stage as theatre } from "../kit/places";
import { box, cutTo, dark, disc, faint, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { type Role, effect as sounding } from "../kit/sounds";
import { curtain, dais } from "../kit/things";
import { countPill, slot, star, ui } from "../kit/ui";
import { level } from "../level";
import { drawerTray } from "../scene/drawer";
import { person } from "../scene/people";
import { stage } from "../scene/stage";
import { type Said, spoken } from "../scene/story";
import { nearer } from "../scene/tall";
import { figure, group, thing } from "../scene/thing";
import { words } from "../scene/words";

/** A hero: who he is, how he looks and waits, his weapon and what he does with it, what he says then, and the hint. */
type Hero = readonly [
	name: string,
	head: HeadName,
	look: Look,
	waits: Motion,
	weapon: IconName,
	fights: Motion,
	line: string,
	voice: Role,
	hint: string,
];

export default level(Level6003, () => {
	const heroes: readonly Hero[] = [
		[
			"妈妈",
			"woman",
			{ clothes: "apron", top: "pink" },
			posing(
				{ handL: [74, 46], handR: [122, 226], lean: -9, head: -4, legL: -20, legR: 18 },
				{ face: "angry" },
			),
			"thong-sandal",
			hit(),
			"一飞就中，从不落空！",
			"woman",
			"妈妈上台，点蓝色拖鞋",
		],
		[
			"奶奶",
			"old-woman",
			{ clothes: "tunic", top: "purple", build: "fat" },
			wave(),
			"cooked-rice",
			posing({ handR: [108, 100], handL: [66, 46], lean: -5, head: -3 }, { face: "content" }),
			"你不饿？奶奶觉得你饿！",
			"oldWoman",
			"奶奶上台，点那碗米饭",
		],
		[
			"消防员",
			"man-firefighter",
			{ clothes: "uniform", top: "red" },
			run(),
			"fire-extinguisher",
			work(),
			"着火别上火，我来！",
			"man",
			"消防员上台，点红色灭火器",
		],
		[
			"医生",
			"man-bald",
			{ clothes: "uniform", top: "white", wears: icon("stethoscope", 90) },
			nod(),
			"syringe",
			hit(),
			"不疼！……我是说我不疼。",
			"man",
			"医生上台，点针筒",
		],
		[
			"外卖小哥",
			"man-mechanic",
			{ clothes: "sporty", top: "yellow" },
			sweat(),
			"motor-scooter",
			run(),
			"汤没洒！洒的是汗！",
			"man",
			"外卖小哥上台，点红色小摩托",
		],
		[
			"广场舞队长",
			"woman-curly-hair",
			{ clothes: "gown", top: "red" },
			dance(),
			"radio",
			dance(),
			"音乐一响，谁也别想睡！",
			"woman",
			"广场舞队长上台，点收音机",
		],
		[
			"保洁阿姨",
			"woman-white-hair",
			{ clothes: "apron", top: "teal" },
			sulk(),
			"broom",
			work(),
			"刚扫的地，请飘过去！",
			"oldWoman",
			"保洁阿姨上台，点扫帚",
		],
		[
			"理发师",
			"man-beard",
			{ clothes: "shirt", top: "black" },
			think(),
			"scissors",
			work(),
			"就剪一点点……哎呀！",
			"man",
			"理发师上台，点剪刀",
		],
		[
			"宝宝",
			"baby",
			{ clothes: "tshirt", top: "mint", build: "small" },
			cry(),
			"baby-bottle",
			drink(),
			"喝饱了，半夜才喊得响！",
			"baby",
			"宝宝上台，点奶瓶",
		],
		[
			"保安大叔",
			"man-police-officer",
			{ clothes: "uniform", top: "navy" },
			sneak(),
			"flashlight",
			point(),
			"站住！……哦，是只猫。",
			"man",
			"保安大叔上台，点手电筒",
		],
		[
			"程序员",
			"man-curly-hair",
			{ clothes: "shirt", top: "green" },
			ail(),
			"keyboard",
			cry(),
			"修好一个，又来八个！",
			"man",
			"程序员上台，点键盘",
		],
		[
			"手机前的你",
			"child",
			{ clothes: "sporty", top: "orange" },
			breathe(),
			"backhand-index-pointing-up",
			cheer(),
			"全靠这根手指头！",
			"boy",
			"“手机前的你”上台，点那根手指",
		],
	];

	/** The boards on which they come out: they go on under the tray. Behind them a street is painted. */
	const boards = picture(
		"boards",
		920,
		860,
		() =>
			box(0, 0, 920, 860, "#c98a55") +
			times(9, (i) => line(`M${460 + (i - 4) * 74} 12L${460 + (i - 4) * 293} 860`, "#ad7040", 4)) +
			box(0, 0, 920, 12, "#f2c45a") +
			faint(0.5, oval(460, 88, 250, 52, "#ffedb8")),
	);
	const street = picture("painted street", 700, 470, () => {
		// Some have gone to bed, others look on.
		const house = (x: number, width: number, height: number, color: string, lit: string) =>
			box(x, 470 - height, width, height, color, 4) +
			shape(
				`M${x - 12} ${474 - height}L${x + width / 2} ${410 - height}L${x + width + 12} ${474 - height}z`,
				dark(color, 0.3),
			) +
			times(4, (i) =>
				box(
					x + width * (i % 2 ? 0.58 : 0.18),
					500 - height + (i > 1 ? 74 : 0),
					width * 0.24,
					44,
					lit[i] === "1" ? "#ffd98a" : "#3f4278",
					4,
				),
			);
		return (
			house(20, 150, 250, "#5c5f9e", "0110") +
			house(530, 150, 280, "#5c5f9e", "1001") +
			house(140, 130, 180, "#7177b4", "0001") +
			house(430, 130, 200, "#7177b4", "0100") +
			faint(0.35, disc(350, 240, 226, "#ffd98a")) +
			faint(0.5, disc(350, 240, 184, "#ffe6a6"))
		);
	});

	/** The curtain hangs from the panel down behind the buttons; its halves meet in the middle. */
	const half = picture("half a curtain", 400, 1044, () =>
		cutTo(0, 0, 400, 1044, markup(curtain({ width: 812, height: 1044, color: "#e2474f", rod: "#f5b730" }))),
	);
	const drawn = (from: number, to: number): MotionData => ({
		length: 0.5,
		pose: (time, pose) => {
			const x = from + (to - from) * (1 - (1 - time / 0.5) ** 2);
			pose.bone("left", { x: -x });
			pose.bone("right", { x });
		},
	});
	const halves: SkeletonData = {
		name: "lian",
		bones: [
			{ name: "left", x: -200 },
			{ name: "right", x: 200, scaleX: -1 },
		],
		slots: [
			{ name: "left", bone: "left", picture: half },
			{ name: "right", bone: "right", picture: half },
		],
		motions: { idle: drawn(0, 0), open: drawn(0, 500), close: drawn(500, 0) },
	};

	const CELL = 122;
	const plate = (name: string) =>
		thing("plate", countPill(260, 56))
			.at(0, -36)
			.holding(words(name, 32, [220, 42], ui.text, "name").at(0, 3));
	const figures = heroes.map(([name, head, look, waits, weapon, fights], i) =>
		nearer(
			person(
				`r${i + 1}`,
				head,
				look,
				{ idle: waits, refuses: shakeHead({ length: 0.9 }), animation: fights },
				{ armed: { holds: icon(weapon, 130) } },
			)
				.at(0, -52)
				.scaled(1.2)
				.holding(plate(name).scaled(1 / 1.2)),
			1.3,
		).hidden(),
	);
	/** From one row of the last picture to the next, and from one hero to his neighbour. */
	const [RISE, ASIDE] = [205, 238];
	/**
	 * All of them on steps, by their numbers, back to front: grandmother over their heads, the player in the middle, and nobody
	 * before the scooter, which is held low.
	 */
	const ROWS = [
		[3, 2, 4],
		[11, 6, 7],
		[8, 1, 10],
		[9, 12, 5],
	];
	const PLAYER = 12;
	const bows = ROWS.map((row, up) =>
		row.map((number, i) => {
			const [, head, look, , weapon, fights] = heroes[number - 1];
			return person(`bow${number}`, head, { ...look, holds: icon(weapon, 130) }, { idle: fights })
				.at((i - 1) * ASIDE - 14, number === PLAYER ? -434 : 215 - RISE * up)
				.scaled(number === PLAYER ? 0.72 : 0.6);
		}),
	);
	const step = (up: number) =>
		thing("step", dais({ width: 880, height: RISE, color: "#b5703f" })).at(0, 245 - RISE * (up + 0.5));
	/** What heroes of legends fight with. Nobody here has a use for it, so there is a choice to the end. */
	const LEGENDARY: readonly IconName[] = ["bow-and-arrow", "boomerang", "magic-wand"];
	const weapons = [...heroes.map((hero) => hero[4]), ...LEGENDARY].map((weapon, i) =>
		thing(`weapon${i + 1}`, slot(CELL - 6, CELL - 6))
			.at(((i % 5) - 2) * (CELL + 16), (1 - Math.floor(i / 5)) * CELL)
			.with(Button, { handlers: [call("", Level6003, "onClickBtn", `${i + 1}`)] })
			.holding(thing("", icon(weapon, 92))),
	);
	const applause = effect(
		"correct",
		{ star: star(190) },
		{ idle: resting, wangzhe: { ...jumpIn("star"), length: 1 } },
	);

	return {
		row: {
			configId: 6003,
			levelName: "身边的英雄",
			title: "大幕一拉，英雄登场！\n最厉害的兵器是哪件？",
			time: 120,
			tipType: "E",
		},
		card: { after: 8 },
		...stage({
			place: theatre({ only: ["beams", "valance"] }),
			things: [
				nearer(thing("", street).at(0, 255), 1.3, 20),
				// What lies in the tray itself would go with it.
				group("floor", thing("", boards).at(0, -405)),
				figures,
				// He has looked out from behind the curtain a moment too early.
				person(
					"",
					"boy",
					{ top: "teal", build: "small" },
					{
						idle: posing(
							{ handR: [50, 150], handL: [60, 90], lean: -1, head: -2 },
							{ face: "fearful", watches: "right" },
						),
					},
				)
					.at(-284, -46)
					.scaled(0.92),
				group(
					"bow",
					// Each holds his weapon before his neighbour.
					bows.flatMap((row, up) => [...(up < ROWS.length - 1 ? [step(up)] : []), ...row.toReversed()]),
				).hidden(),
				figure("correct", applause, "idle").at(-262, 372).hidden(),
				figure("lian", halves, "idle").at(0, 355),
				drawerTray("tray", 710, 400).at(0, -330),
				group("content", weapons).at(0, -330),
			],
			bubbles: [...figures.map(({ name }) => name), "bow2"],
		}),
		hints: heroes.map((hero) => hero[8]),
		speech: spoken(
			{ ...Object.fromEntries(heroes.map((hero, i) => [`r${i + 1}`, hero[7]])), bow2: "oldWoman" },
			new Map<number, Said>([
				...heroes.map((hero, i): [number, Said] => [i + 1, [`r${i + 1}`, hero[6]]]),
				[13, ["bow2", "英雄们，饿不饿？"]],
				...heroes.flatMap((_, i): [number, Said][] => [
					[21 + i, [`r${i + 1}`, "这是别人的绝招！"]],
					[41 + i, [`r${i + 1}`, "传说里用的，我用不惯！"]],
				]),
			]),
		),
		clips: [sounding("whoosh", "6003_13"), sounding("clap", "6003_14")],
	};
});
