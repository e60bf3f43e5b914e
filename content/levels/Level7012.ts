/*
 * Sets up a puzzle about lost phones, whose search histories have to be matched to their owners,
 * on the moon. Among the onlookers a woman and a rabbit stand under falling phones, behind a ridge
 * where one has already stuck. In the who cast both meet a courier with a takeout box, and he has
 * the last word. Unlike the other levels here, this one hands its ten pictures to lineMatch as
 * left instead of right.
 */
import { Level7012 } from "../../game/subLevelCode7/lineLevels";
import { breathe, cheer, hop, portrait, posing, shock, talk, watching, wholePerson } from "../kit/figures";
import { icon } from "../kit/icons";
import { space } from "../kit/places";
import { at, box, cutTo, disc, faint, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { level } from "../level";
import { shadowUnder } from "../scene/groundShadows";
import { lineMatch } from "../scene/lineMatch";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

/**
 * The 3 in the fan's angle is the middle of seven feathers: they stand at -72 to 72 degrees in
 * steps of 24, and another count needs another middle. The streaks over the falling phones stay
 * outside the turned group, so they remain upright however a phone is tilted. The phone in the
 * ridge is cut off at y 150, and the dust painted after it, from about 140 to 178, hides the
 * straight cut. Moving one means moving the other.
 */
export default level(Level7012, () => {
	/** Whoever waves it knows tomorrow's wind. */
	const featherFan = picture(
		"fan of white feathers",
		60,
		60,
		() =>
			times(7, (i) =>
				at(
					30,
					44,
					shape("M0 0Q-11 -24 0 -42Q11 -24 0 0z", "#8fa3c4") +
						shape("M0 -4Q-8 -24 0 -38Q8 -24 0 -4z", "#f4f8ff") +
						line("M0 -6V-30", "#b9c6dd", 1.5),
					1,
					(i - 3) * 24,
				),
			) +
			box(27, 42, 6, 17, "#a8672f", 3) +
			disc(30, 43, 7, "#f0b23c"),
	);

	/** They fall faster than anybody can pick them up. */
	const rain = picture("rain of phones", 760, 900, () =>
		(
			[
				[440, 240, -28, 110],
				[320, 420, 34, 124],
			] as const
		)
			.map(
				([x, y, turn, size]) =>
					faint(0.4, line(`M${x - 16} ${y - size * 0.6}v-70M${x + 16} ${y - size * 0.6}v-46`, "#e6e0ff", 6)) +
					at(x, y, hang(icon("mobile-phone", size), 0, 0), 1, turn),
			)
			.join(""),
	);

	/** Where the last ones have stuck. */
	const ridge = picture("ridge of the moon", 1100, 480, () =>
		[
			shape("M0 60Q280 0 550 30T1100 50V480H0z", "#d6d2ec"),
			shape("M0 84Q280 24 550 54T1100 74V480H0z", "#b9b5d6"),
			oval(530, 150, 80, 26, "#8f8ac0"),
			cutTo(470, 20, 130, 130, at(60, 80, hang(icon("mobile-phone", 130), 0, 0), 1, 20)),
			// Dust lies round its foot.
			shape("M466 162Q478 146 500 150Q520 138 546 146Q574 142 592 162Q530 178 466 162z", "#a8a3cb"),
		].join(""),
	);

	// The ridge comes last among the onlookers and covers the feet of the woman and the rabbit.
	// She looks up because the phones fall above her. The scooter is a plain icon, so its shadow
	// is listed separately, just before it and at the same x of -192; both have to move together.
	// The drawn fan is the ninth picture in left, and the name courier ties the last word to the
	// man in who.
	return {
		row: {
			configId: 7012,
			levelName: "搜索记录",
			title: "手机掉了一地！\n看看搜过什么，是谁的？",
			time: 120,
			tipType: "D",
			lists: [],
		},
		...lineMatch(7012, space({ without: ["earth", "planet"] }), {
			plate: "phone",
			onlookers: [
				thing("", icon("globe-showing-asia-australia", 120)).at(-30, 440),
				thing("", rain).at(0, -60),
				person(
					"watcher",
					"woman",
					{ clothes: "robe", top: "rosy" },
					{
						idle: posing(
							{ handL: [70, 250], handR: [70, 250], lean: 6, head: 8 },
							{ face: "shocked", watches: "up" },
						),
						marvels: cheer(),
					},
				)
					.at(-180, -780)
					.scaled(1.55),
				animal(
					"",
					"rabbit",
					{ size: 330, head: 0.1, hand: [-0.56, -0.2] },
					{ idle: watching("down left", breathe({ thing: icon("mobile-phone", 120) })) },
				).at(190, -560),
				thing("", ridge).anchor(0.5, 1).at(0, -480),
			],
			who: [
				person("", "woman", { clothes: "robe", top: "rosy" }, { idle: shock }).at(190, -325).scaled(1.1),
				animal("", "rabbit", { size: 180 }, { idle: hop }).at(70, -480),
				person(
					"courier",
					"man-mechanic",
					{ clothes: "sporty", top: "yellow", holds: icon("takeout-box", 100) },
					{ idle: talk },
				).at(-125, -290),
				shadowUnder(-192, -534, 270),
				thing("", icon("motor-scooter", 350)).at(-192, -382),
			],
			lastWord: ["courier", "月球的外卖！飞了三天，凉了！", "man"],
			left: [
				"monkey-face",
				portrait("princess", 60),
				"high-heeled-shoe",
				"sleeping-face",
				"pig-face",
				"fire",
				"full-moon",
				"cow-face",
				featherFan,
				wholePerson("woman-merpeople", 60),
			],
		}),
	};
});
