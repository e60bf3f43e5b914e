import { picture, shape } from "../shapes";

/** As money was when it was still heavy. */
export const goldIngot = picture(
	"ingot",
	84,
	56,
	() =>
		shape("M2 12Q10 56 42 56T82 12Q62 30 42 30T2 12z", "#e0982a") +
		shape("M2 12Q12 44 42 44T82 12Q62 30 42 30T2 12z", "#f9c74a") +
		shape("M22 24Q22 2 42 2T62 24Q52 34 42 34T22 24z", "#ffdf80"),
);
