import type { Picture } from "../../engine";
import { Level9015 } from "../../game/subLevelCode9/Level9015";
import { laugh, talk } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { farm } from "../kit/places";
import { at, disc, line, type Markup, markup, picture, shape } from "../kit/shapes";
import { level } from "../level";
import { cardGrid } from "../scene/cards";
import { person } from "../scene/people";

type Clue = readonly [what: IconName | Picture, x: number, y: number, size: number, where?: "behind"];

const HONEST =
	[70, 100].map((eye) => disc(eye, 84, 7, "#4b2a20") + disc(eye - 2, 81, 2.4, "#ffffff")).join("") +
	line("M75 102Q85 111 95 102", "#4b2a20", 5);
/** Looks aside, and smiles with one corner of its mouth: whoever looks closely can know. */
const SLY =
	[70, 100].map((eye) => disc(eye, 85, 9, "#ffffff") + disc(eye + 4, 86, 5.5, "#4b2a20")).join("") +
	line("M74 107Q90 109 99 98", "#4b2a20", 5);

/** An egg with a face, and what can be seen of its secret: on it, or looking out from behind. */
const eggWith = (face: Markup, [what, x, y, size, where]: Clue) => {
	const clue = typeof what === "string" ? icon(what, size) : what;
	return picture(`egg ${clue.name}`, 170, 146, () => {
		const secret = at(x - size / 2, y - size / 2, markup(clue));
		// No two of them sit in the straw alike.
		const tilt = ((clue.name.length * 7) % 5) * 5 - 10;
		const whole =
			(where ? secret : "") +
			shape(
				"M85 22C110 22 128 60 128 92C128 122 110 140 85 140C60 140 42 122 42 92C42 60 60 22 85 22z",
				"#fff3dc",
			) +
			shape(
				"M85 140C110 140 128 122 128 92C128 86 127 78 126 72C124 112 102 130 70 137Q77 140 85 140z",
				"#f1d9b3",
			) +
			face +
			(where ? "" : secret);
		return at(85, 140, at(-85, -140, whole), 1, tilt);
	});
};
const egg = (...clue: Clue) => eggWith(HONEST, clue);
const badEgg = (...clue: Clue) => eggWith(SLY, clue);
const horns = picture("horns", 100, 60, () =>
	shape("M14 56Q-4 20 12 2Q22 26 42 34zM86 56Q104 20 88 2Q78 26 58 34z", "#d8343f"),
);

export default level(Level9015, () => ({
	row: {
		configId: 9015,
		levelName: "好蛋坏蛋",
		title: "有七个坏蛋，混进了鸡窝！\n先选好蛋或坏蛋，再点鸡蛋",
		time: 0,
		tipType: "E",
	},
	card: { at: [-90, 372], width: 530 },
	...cardGrid(
		Level9015,
		farm(),
		{ wood: "#b9763f", back: "#a8703f", nests: true },
		["好蛋", "坏蛋"],
		[
			[egg("musical-notes", 134, 34, 60), "rooster"],
			[egg("adhesive-bandage", 104, 48, 46), "hatching-chick", "贴着创可贴的，只是摔了一跤"],
			[badEgg(horns, 85, 58, 100, "behind"), "angry-face-with-horns", "头顶上，怎么有两只角？"],
			[egg("sunglasses", 85, 84, 80), "baby-chick", "戴墨镜的，只是怕晒"],
			[badEgg("snake", 124, 66, 88, "behind"), "snake", "它身后，藏着一条长长的东西"],
			[badEgg("money-bag", 132, 106, 74), "ninja", "一个蛋，哪来的一袋钱？"],
			[egg("zzz", 134, 34, 62), "owl", "白天睡觉的，晚上要上班"],
			[badEgg("bomb", 38, 102, 76), "collision", "它抱着的东西，正在冒火"],
			[badEgg("crocodile", 40, 96, 92, "behind"), "crocodile", "它身后，露出了尾巴和爪子"],
			[egg("glasses", 85, 84, 78), "turtle", "戴眼镜的，慢慢爬也爱看书"],
			[egg("ribbon", 85, 28, 62), "swan", "爱打扮，不是坏事"],
			[badEgg("dashing-away", 134, 108, 68), "skunk", "凑近闻一闻……算了，别闻"],
			[egg("red-heart", 124, 112, 50), "penguin", "有一颗大大的心，藏不住"],
			[badEgg("microbe", 52, 44, 60), "nauseated-face", "长绿毛了，谁吃谁倒霉"],
			[egg("droplet", 62, 104, 36), "duck", "会哭的，不一定是坏蛋"],
			[egg("hot-springs", 85, 24, 62), "cooking", "冒着热气，闻着真香"],
		],
		(acts) =>
			person(
				"host",
				"old-woman",
				{ clothes: "apron", top: "green", holds: icon("basket", 120), holdsIn: "left" },
				{ idle: talk(), ...acts, wins: laugh({ thing: icon("cooking", 110) }) },
			).scaled(0.86),
		["坏蛋也是蛋，留下吃早饭！", "oldWoman"],
	),
}));
