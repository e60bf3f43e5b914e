import { Level5027 } from "../../game/subLevelCode5/clickFindLevels";
import { byHandle } from "../kit/byHandle";
import { laugh, posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { laidOut } from "../kit/laidOut";
import { shop } from "../kit/places";
import { at, box, hang, line, markup, picture, shape, times } from "../kit/shapes";
import { table } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { laid } from "../scene/crowd";
import { type Difference, differs, sign, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";

export default level(Level5027, () => {
	/** Light enough for the last one to be seen before the shelf. */
	const egg = toned(icon("egg", 44), "#fff1d0", 0.3);

	/** Eggs in rows, one less in each. */
	const eggs = (rows: number, room = 4) => {
		const [width, height] = [36 * room + 26, 28 * room + 18];
		return picture(`${rows} rows of eggs in ${room}`, width, height, () =>
			times(rows, (row) =>
				times(rows - row, (i) =>
					at(width / 2 - 20 - (rows - row - 1) * 18 + i * 36, height - 40 - row * 28, markup(egg)),
				),
			),
		);
	};

	/** She leans on it. */
	const stick = picture(
		"walking stick",
		60,
		190,
		() =>
			line("M36 186V34Q36 8 20 8T6 26", "#7a4526", 11) +
			line("M33 180V36Q33 12 20 12", "#b9784a", 4) +
			line("M36 178V186", "#3a2a24", 13),
	);
	const upright = byHandle(stick, 0.02, -0.42);

	/** A basket that closes no more. */
	const full = picture(
		"full basket",
		130,
		130,
		() =>
			hang(icon("basket", 124), 65, 66) +
			[
				[50, 26],
				[80, 26],
				[36, 46],
				[94, 46],
				[65, 48],
			]
				.map(([x = 0, y = 0]) => hang(egg, x, y))
				.join(""),
	);

	/** She has left nothing for anybody. */
	const haul = picture("haul of eggs", 208, 208, () => at(0, 0, markup(full), 1.6));

	/** What has bitten its last apple: pink gums with a row of teeth. */
	const dentures = picture(
		"dentures",
		100,
		70,
		() =>
			shape("M4 52Q2 4 50 4T96 52Q94 62 84 58Q76 34 50 34T16 58Q6 62 4 52z", "#f2788c") +
			times(6, (i) => at(50, 78, box(-8, -50, 16, 24, "#ffffff", 6), 1, -60 + i * 24)),
	);

	/** Her leg has never been better. */
	const hauls = posing(
		{ handL: [120, 130], handR: [100, 50], lean: 6, head: 4 },
		{ face: "laughing", carries: true },
	);

	/** They have all the eggs, and nobody has him. */
	const bawls = posing(
		{ handL: [120, 150], handR: [60, 20], lean: 6, head: 4 },
		{ face: "wailing", watches: "left", carries: true },
	);

	/** Of the whole heap nobody would see the last one in the strip. */
	const onlyOne: Difference = {
		...differs("只剩一个", eggs(6, 6), eggs(1, 6), -16, 0, 176),
		item: "egg",
	};

	return {
		row: {
			configId: 5027,
			levelName: "鸡蛋打折",
			title: "超市鸡蛋打折！开门前，开门后\n找出12处不同",
			time: 120,
			tipType: "D",
		},
		card: { at: [30, -170], width: 540 },
		...pairScene(Level5027, {
			place: shop({ width: 1100, only: ["shelves"] }),
			ground: shop({ only: [] }),
			floor: 0.56,
			lastWord: ["grandma", "一打折，腿就不疼了！", "oldWoman"],
			endings: { neighbour: laugh() },
			// The boy between them cries for her.
			alsoSeen: "boy",
			things: [
				sign("明天请早", "label", ["鸡蛋一元一斤", "卖光，明天请早"], -228, 180, { size: 27 }),
				differs("开门了", "eight-oclock", "nine-oclock", 196, 182, 84),
				laid(
					table({ width: 200, height: 150, cloth: "#ff8f7a" }),
					52,
					-54,
					onlyOne,
					// It stays with the last one.
					differs("蛋爸来了", null, "rooster", 64, 0, 76),
				),
				somebody(
					"guard",
					"man-police-officer",
					300,
					-70,
					{ clothes: "uniform", top: "navy" },
					posing({ handL: [150, 120], handR: [150, 120], head: 4 }, { looks: "left", carries: true }),
					{
						保安晕了: ["face", { face: "dazed" }, "face-with-spiral-eyes"],
						制服没了: [
							"chest",
							{ clothes: "sporty", top: "white", trim: "grey" },
							laidOut({ clothes: "uniform", top: "navy" }),
						],
					},
				),
				differs("头顶出壳", null, "hatching-chick", 300, 166, 66),
				differs("假牙掉了", null, dentures, 316, -180, 76),
				somebody(
					"neighbour",
					"woman-white-hair",
					-296,
					-112,
					{ top: "pink", clothes: "tunic" },
					posing({ handR: [150, 130], handL: [72, 40], lean: -9 }, { looks: "right" }),
					{
						笑开花: ["face", { face: "happy" }, "grinning-face-with-smiling-eyes"],
					},
				),
				somebody(
					"boy",
					"boy",
					196,
					-246,
					{ face: "friendly", build: "small", top: "yellow" },
					posing({ handL: [120, 200], handR: [100, 60], lean: 3 }, { watches: "up left" }),
					{
						忘带孙子: ["face", { face: "wailing", does: bawls }, "loudly-crying-face"],
					},
					1.6,
				),
				somebody(
					"grandma",
					"old-woman",
					-104,
					-256,
					{ face: "content", top: "purple", clothes: "tunic", holds: upright },
					posing({ handR: [100, 66], handL: [66, 40], lean: -8, head: -4 }),
					{ 不拄拐了: ["hand", { holds: haul, does: hauls }, full] },
					1.34,
				),
				differs("满车鸡蛋", null, eggs(4), -284, -74, 120),
				put("shopping-cart", -280, -130, 160),
			],
		}),
	};
});
